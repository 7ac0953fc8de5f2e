/*
 * Maps the screen names of the term area to functions that load their containers. Each import is
 * dynamic, so a screen's module is evaluated when its entry is first called, and not when this
 * table is read.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/**
 * For SUGGESTIONS_PICKER_SCREEN, the call awaits the module and resolves to its
 * SuggestionsPickerScreenContainer; a second call gets the module already loaded. A container that
 * is renamed must be renamed here too.
 */
export const termScreens: ScreenContainerTable = {
  [ScreenName.ADD_VOCABULARY_SCREEN]: async () =>
    (await import("./add/AddVocabularyScreen")).AddVocabularyScreenContainer,
  [ScreenName.EDIT_VOCABULARY_SCREEN]: async () =>
    (await import("./edit-vocabulary/EditVocabularyScreen")).EditVocabularyScreenContainer,
  [ScreenName.EDIT_TERM_SCREEN]: async () =>
    (await import("./edit/EditTermContainerScreen")).EditTermContainerScreenContainer,
  [ScreenName.TERM_DETAIL_SCREEN]: async () =>
    (await import("./detail/TermDetailScreen")).TermDetailScreenContainer,
  [ScreenName.DICTIONARY_PICKER_SCREEN]: async () =>
    (await import("./dictionary/DictionaryPickerScreen")).DictionaryPickerScreenContainer,
  [ScreenName.EXTRA_FIELDS_PICKER_SCREEN]: async () =>
    (await import("./extra-fields/ExtraFieldsPickerScreen")).ExtraFieldsPickerScreenContainer,
  [ScreenName.SUGGESTIONS_PICKER_SCREEN]: async () =>
    (await import("./suggestions/SuggestionsPickerScreen")).SuggestionsPickerScreenContainer,
  [ScreenName.SELECT_IMAGE_POPUP]: async () => (await import("./pictures/SelectImage")).SelectImageContainer,
};
