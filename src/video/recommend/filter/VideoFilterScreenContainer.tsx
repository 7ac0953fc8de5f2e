import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { ObservableVideoFilterScreen } from "./ObservableVideoFilterScreen";
import { VideoFilterForm } from "./VideoFilterForm";
import "./VideoFilterParams";
import { getListMargin } from "@/core/theme/measures";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Narrows a search by subtitles and length. "Done" and "Clear all" change it, and no other way of leaving does. */
export const VideoFilterScreenContainer = defineScreen({
  name: ScreenName.VIDEO_FILTER_SETTING_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_FILTER_SETTING_SCREEN),
  model: ({ componentId, passedProps }) => new ObservableVideoFilterScreen(componentId, passedProps),
  topBar: ({ passedProps, navigatorDelegate, observableScreen }) => {
    const done = () => {
      passedProps.saveSetting(observableScreen.values);
      navigatorDelegate.dismissScreen();
    };
    const clear = () => {
      observableScreen.clearAll();
      passedProps.saveSetting(observableScreen.values);
    };
    return new ObservableTitleTopBar(
      "",
      new ObservableTopBarButton("SAVE_BTN", strings.Done, null, done, null, paint.accent),
      new ObservableTopBarButton("SAVE_BTN", strings.clearAll, null, clear),
      false,
      0,
      "videoFilter",
    );
  },
  view: ({ props, passedProps, observableScreen }) => {
    const { page } = usePalette();
    const { nativeLanguage } = props.rootStore.userStore.currentUser ?? {};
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
