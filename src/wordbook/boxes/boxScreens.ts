/*
 * Maps four screen names to async loaders, each of which imports its module when called and
 * resolves to the container exported there. Until a loader runs, this table doesn't pull in that
 * screen's code.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const boxScreens: ScreenContainerTable = {
  [ScreenName.ADD_WORDBOOK_CONTAINER]: async () =>
    (await import("./add/AddWordBookScreen")).AddWordBookContainer,
  [ScreenName.WORD_BOOK_SELECT_CONTAINER]: async () =>
    (await import("./select/WordBookSelect")).WordBookSelectContainer,
  [ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER]: async () =>
    (await import("./history/LightBoxReviewHistory")).LightBoxReviewHistoryContainer,
  [ScreenName.LIGHT_BOX_VOCABULARY_FILTER]: async () =>
    (await import("./filter/LightBoxVocabularyFilter")).LightBoxVocabularyFilterContainer,
};
