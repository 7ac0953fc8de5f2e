/*
 * Puts together the form that changes a set's name and the language of its meanings. The model
 * starts from the set that was passed in, the view shows the model's values, and each input goes
 * to the delegate. The save bar and the keyboard's submit key both end in `saveEdit`, so there is
 * one way to save.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { nameLanguage } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { followsOwnLanguage, getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { TextField } from "@/ui-framework/controls/TextField";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FlagRow } from "@/ui-framework/language-picker/FlagRow";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { setStrings } from "../setStrings";
import { EditSetScreenDelegate, ObservableAddEditSetScreen } from "./EditSetScreenDelegate";

/**
 * Adds this screen to the shared table of parameters, which gives `passedProps` its type: whoever
 * opens the screen must pass the set to edit.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_SET_SCREEN]: { originalSet: ObservableSet };
  }
}

export const EditSetScreenContainer = defineScreen({
  name: ScreenName.EDIT_SET_SCREEN,
  topBarID: "EDIT_SET_TOP_BAR",
  // The meaning language is worked out from the stores and the set together, and is given to the
  // model beside the set.
  model: ({ rootStore, passedProps: { originalSet } }) =>
    new ObservableAddEditSetScreen(originalSet, getMeaningLanguage(rootStore, originalSet)),
  delegate: (screen) => new EditSetScreenDelegate(screen),
  topBar: ({ navigatorDelegate, observableScreen, screenDelegate }) =>
    createSaveBar({
      // Title and `hasChanges` are functions so that the bar can ask for the present value; a
      // plain value would stay as it was when the bar was created.
      title: () => strings.editLanguage,
      hasChanges: () => observableScreen.hasChanges,
      // Closes the screen without calling `saveEdit`.
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.saveEdit,
    }),
  view: ({ observableScreen, screenDelegate }) => {
    const { page, note } = usePalette();
    // The typed name makes a round trip: `onChangeName` takes it, and the field shows what
    // `setName` then holds.
    const { screenLayout, setName, learningLanguageCode } = observableScreen;
    // Either language may be missing; its row then shows an empty name and an empty country code.
    const { language, meaningLanguage } = screenDelegate;
    // An empty name field shows the name of the language as its placeholder. The row of the
    // learned language is disabled and has no role, as it only informs; the row below it opens the
    // choice of the meaning language. Its note depends on whether the learned language follows the
    // learner's own.
    return (
      <Screen testID="EDIT_SET_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        <PageScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.page, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
        >
          <TextField
            testID="SET_NAME_INPUT"
            label={setStrings.name}
            placeholder={language && nameLanguage(language.languageCode)}
            value={setName}
            onChangeText={screenDelegate.onChangeName}
            onSubmitEditing={screenDelegate.saveEdit}
          />
          <RowCard>
            <FlagRow
              role="none"
              disabled
              countryCode={language?.countryCode ?? ""}
              text={language ? nameLanguage(language.languageCode) : ""}
              note={setStrings.wordLanguage}
            />
            <FlagRow
              testID="SHOW_TRANSLATED_TO_LANGUAGE_PICKER_BTN"
              countryCode={meaningLanguage?.countryCode ?? ""}
              text={meaningLanguage ? nameLanguage(meaningLanguage.languageCode) : ""}
              note={
                followsOwnLanguage(learningLanguageCode) ? setStrings.ownLanguage : setStrings.meaningLanguage
              }
              onPress={screenDelegate.chooseMeaningLanguage}
            >
              <Feather name="chevron-right" size={20} color={note} />
            </FlagRow>
          </RowCard>
        </PageScrollView>
      </Screen>
    );
  },
});

/**
 * The gap separates the name field from the card with the two languages.
 */
const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 24 } });
