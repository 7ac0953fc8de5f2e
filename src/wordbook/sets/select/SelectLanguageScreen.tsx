/*
 * Shows a language picker and hands the chosen code to a callback from the passed props. The
 * screen stores nothing itself: what the choice means is left to whoever opened it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { LanguagePicker, type OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * Merges the parameters of this screen into the shared interface under its name, which gives its
 * passed props a type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SELECT_LANGUAGE_SCREEN]: {
      selectableLanguages: readonly OfferedLanguage[];
      selectedLanguageCode?: string;
      /** The screen closes before. */
      onLanguageSelect(languageCode: string): void;
    };
  }
}

/** Lets the learner choose one language for another screen. */
export const SelectLanguageScreenContainer = defineScreen({
  name: ScreenName.SELECT_LANGUAGE_SCREEN,
  topBarID: "SELECT_LANGUAGE_TOP_BAR",
  // A function, so the text is looked up when it is called and not when the module loads.
  title: () => strings.changeTargetLanguage,
  view: ({ passedProps, observableScreen, navigatorDelegate }) => {
    const { page } = usePalette();
    // Without a selected code the picker is given no mark at all, rather than a list with an
    // undefined code in it.
    const { selectableLanguages, selectedLanguageCode, onLanguageSelect } = passedProps;
    return (
      <Screen
        testID="SELECT_LANGUAGE_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <LanguagePicker
          screenLayout={observableScreen.screenLayout}
          languages={selectableLanguages}
          marked={selectedLanguageCode ? { codes: [selectedLanguageCode] } : undefined}
          onSelect={({ languageCode }) => {
            // Must stay before the callback, as ScreenParams promises. A callback that navigates
            // would otherwise do so while this screen has not yet been told to close.
            navigatorDelegate.dismissScreen();
            onLanguageSelect(languageCode);
          }}
        />
      </Screen>
    );
  },
});
