import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const boxScreens: ScreenContainerTable = {
  [ScreenName.ADD_WORDBOOK_CONTAINER]: async () =>
    (await import("./add/AddWordBookContainer")).AddWordBookContainer,
  [ScreenName.WORD_BOOK_SELECT_CONTAINER]: async () =>
    (await import("./select/WordBookSelectContainer")).WordBookSelectContainer,
  [ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER]: async () =>
    (await import("./history/ReviewHistoryContainer")).ReviewHistoryContainer,
  [ScreenName.LIGHT_BOX_VOCABULARY_FILTER]: async () =>
    (await import("./filter/VocabularyFilterContainer")).VocabularyFilterContainer,
  [ScreenName.LIGHT_BOX_VOCABULARY_SNACK_BAR]: async () =>
    (await import("./snackBar/VocabularySnackBarContainer")).VocabularySnackBarContainer,
};
