/*
 * Defines the language selection screen with the secondary screen style and a picker that fills
 * it. The languages and the code to mark come in with the passed props, and the choice goes out
 * through their callback after the screen has been dismissed. No model or delegate of its own is
 * needed for this.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { type Language, LanguagePicker } from "@/ui-framework/language-picker/LanguagePicker";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SelectLanguageScreenIds } from "./SelectLanguageScreenIds";

/**
 * Adds an entry to the shared ScreenParams by declaration merging. The computed key ties the
 * parameters to the same name that defineScreen() is given below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SELECT_LANGUAGE_SCREEN]: {
      selectableLanguages: readonly Language[];
      selectedLanguageCode?: string;
      /** The screen closes before. */
      onLanguageSelect(languageCode: string): void;
    };
  }
}

/** Lets the learner choose one language for another screen. */
export const SelectLanguageScreenContainer = defineScreen({
  name: ScreenName.SELECT_LANGUAGE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.SELECT_LANGUAGE_SCREEN, {
    testID: SelectLanguageScreenIds.TOP_BAR,
  }),
  title: "changeTargetLanguage",
  view: ({ passedProps, observableScreen, navigatorDelegate }) => {
    const { page } = usePalette();
    // The selected code is optional. When it is missing nothing is marked; "fr" becomes a list
    // with that single code.
    const { selectableLanguages, selectedLanguageCode, onLanguageSelect } = passedProps;
    return (
      <Screen
        testID={SelectLanguageScreenIds.SCREEN}
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <LanguagePicker
          screenLayout={observableScreen.screenLayout}
          languages={selectableLanguages}
          marked={selectedLanguageCode ? { codes: [selectedLanguageCode] } : undefined}
          onSelect={({ languageCode }) => {
            // The dismissal comes first, so that the callback runs with the closing already asked
            // for. It is not awaited, so the callback can't count on the closing being finished.
            navigatorDelegate.dismissScreen();
            onLanguageSelect(languageCode);
          }}
        />
      </Screen>
    );
  },
});
