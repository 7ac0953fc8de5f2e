/*
 * Puts the subtitle filter on a page of its own, with a top bar that hands the result to the
 * opener. The model starts from the passed filter, the form edits it, and the two buttons read it
 * back through values. The view itself works out just the languages and the margin that the form
 * needs. The bare import of the parameters brings in their declaration for this screen's name.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { ObservableVideoFilterScreen } from "./ObservableVideoFilterScreen";
import { VideoFilterForm } from "./VideoFilterForm";
import "./VideoFilterParams";
import { getListMargin } from "@/core/theme/measures";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Narrows a search by subtitles and length. "Done" and "Clear all" change it, and no other way of leaving does. */
export const VideoFilterScreenContainer = defineScreen({
  name: ScreenName.VIDEO_FILTER_SETTING_SCREEN,
  kind: "page",
  // Copies the filter fields, so leaving without a button drops the edits and the opener's own
  // filter is untouched.
  model: ({ passedProps }) => new ObservableVideoFilterScreen(passedProps),
  topBar: ({ passedProps, navigatorDelegate, observableScreen }) => {
    // Hands over the values as they are at the tap, then leaves.
    const done = () => {
      passedProps.saveSetting(observableScreen.values);
      navigatorDelegate.dismissScreen();
    };
    // Resets first, so that the values read next are the defaults, and keeps the screen open.
    const clear = () => {
      observableScreen.clearAll();
      passedProps.saveSetting(observableScreen.values);
    };
    return new ObservableTitleTopBar({
      title: () => strings.videoFilter,
      left: new ObservableTopBarButton({
        testID: "SAVE_BTN",
        text: strings.Done,
        color: paint.accent,
        onPress: done,
      }),
      right: new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.clearAll, onPress: clear }),
    });
  },
  view: ({ passedProps, observableScreen, rootStore }) => {
    const { page } = usePalette();
    const { nativeLanguage } = rootStore.userStore.settings;
    // A missing native language is filtered out, which the cast to string[] below relies on. The
    // set then merges equal codes, so a learner whose two languages are both "en" sees it once.
    // The choice "all" is not added here, because the form puts it first.
    const languages = new Set([passedProps.langTarget, nativeLanguage].filter((code) => Boolean(code)));
    return (
      <Screen
        testID="VIDEO_FILTER_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoFilterForm
          model={observableScreen}
          languages={[...languages] as string[]}
          margin={getListMargin(observableScreen.screenLayout.width)}
        />
      </Screen>
    );
  },
});
