import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const termScreens: ScreenContainerTable = {
  [ScreenName.ADD_VOCABULARY_SCREEN]: async () =>
    (await import("./add/AddVocabularyScreenContainer")).AddVocabularyScreenContainer,
  [ScreenName.EDIT_VOCABULARY_SCREEN]: async () =>
    (await import("./edit-vocabulary/EditVocabularyScreenContainer")).EditVocabularyScreenContainer,
  [ScreenName.EDIT_TERM_SCREEN]: async () =>
    (await import("./edit/EditTermContainerScreenContainer")).EditTermContainerScreenContainer,
  [ScreenName.TERM_DETAIL_SCREEN]: async () =>
    (await import("./detail/TermDetailScreenContainer")).TermDetailScreenContainer,
  [ScreenName.DICTIONARY_PICKER_SCREEN]: async () =>
    (await import("./dictionary/DictionaryPickerScreenContainer")).DictionaryPickerScreenContainer,
  [ScreenName.EXTRA_FIELDS_PICKER_SCREEN]: async () =>
    (await import("./extra-fields/ExtraFieldsPickerScreenContainer")).ExtraFieldsPickerScreenContainer,
  [ScreenName.SUGGESTIONS_PICKER_SCREEN]: async () =>
    (await import("./suggestions/SuggestionsPickerScreenContainer")).SuggestionsPickerScreenContainer,
  [ScreenName.SELECT_IMAGE_POPUP]: async () =>
    (await import("./pictures/SelectImageContainer")).SelectImageContainer,
};
