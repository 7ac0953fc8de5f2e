/*
 * Defines the screen for adding a language, with its styles, its title and the objects behind it.
 * The delegate is built from the parts that the screen supplies, and the view connects its
 * `saveAdd` to the language picker. Touching a row is thus the whole form.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LanguagePicker } from "@/ui-framework/language-picker/LanguagePicker";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { setStrings } from "../setStrings";
import { AddSetScreenDelegate } from "./AddSetScreenDelegate";
import { AddSetScreenIds } from "./AddSetScreenIds";

export const AddSetScreenContainer = defineScreen({
  name: ScreenName.ADD_SET_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.ADD_SET_SCREEN, {
    testID: AddSetScreenIds.TOP_BAR,
  }),
  title: "addLanguage",
  // Saving, dialogs and navigation are handed over as three separate objects, in the order the
  // constructor takes them. The dialogs get the light box styles of a secondary screen.
  delegate: ({ eventBus, props, screenFactory, navigatorDelegate }) =>
    new AddSetScreenDelegate(
      new AddSetDelegate(eventBus, props.rootStore.userStore),
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  // The palette comes from a hook, so it must be read on every render and before any early return.
  view: ({ props, observableScreen, screenDelegate }) => {
    const { setStore, remoteConfigStore } = props.rootStore;
    const { page, text } = usePalette();
    // Marks the languages of the active sets with the note that they are being learned. Only the
    // learning language of a set counts here, not the language of its meanings.
    const codes = [...setStore.existingActiveSetList.values()].map((set) => set.learningLanguageCode);
    return (
      <Screen
        testID={AddSetScreenIds.SCREEN}
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <LanguagePicker
          screenLayout={observableScreen.screenLayout}
          languages={remoteConfigStore.existingRemoteConfig.languages}
          marked={{ codes, note: setStrings.learning }}
          header={
            <DefaultText role="heading" kind="title" style={{ color: text }}>
              {strings.chooseALanguageWantToLearn}
            </DefaultText>
          }
          onSelect={screenDelegate.saveAdd}
        />
      </Screen>
    );
  },
});
