import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const boxScreens: ScreenContainerTable = {
  [ScreenName.ADD_WORDBOOK_CONTAINER]: async () =>
    (await import("./add/AddWordBookContainer")).AddWordBookContainer,
  [ScreenName.WORD_BOOK_SELECT_CONTAINER]: async () =>
    (await import("./select/WordBookSelectContainer")).WordBookSelectContainer,
  [ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER]: async () =>
    (await import("./history/LightBoxReviewHistoryContainer")).LightBoxReviewHistoryContainer,
  [ScreenName.LIGHT_BOX_VOCABULARY_FILTER]: async () =>
    (await import("./filter/LightBoxVocabularyFilterContainer")).LightBoxVocabularyFilterContainer,
};
