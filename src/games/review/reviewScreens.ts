import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The reviews with cards and in writing: where they start, their lessons, and what explains them. */
export const reviewScreens: ScreenContainerTable = {
  [ScreenName.SPACED_REPETITION_SCREEN]: async () =>
    (await import("./start/SpacedRepetitionScreenContainer")).SpacedRepetitionScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_SCREEN]: async () =>
    (await import("./start/FlashcardListeningScreenContainer")).FlashcardListeningScreenContainer,
  [ScreenName.WRITING_SCREEN]: async () =>
    (await import("./start/WritingScreenContainer")).WritingScreenContainer,
  [ScreenName.SPACED_REPETITION_LESSON_SCREEN]: async () =>
    (await import("./flashcards/SpacedRepetitionLessonScreenContainer"))
      .SpacedRepetitionLessonScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: async () =>
    (await import("./listening/FlashcardListeningLessonScreenContainer"))
      .FlashcardListeningLessonScreenContainer,
  [ScreenName.WRITING_LESSON_SCREEN]: async () =>
    (await import("./writing/WritingLessonScreenContainer")).WritingLessonScreenContainer,
  [ScreenName.SPACED_REPETITION_FAQ_SCREEN]: async () =>
    (await import("./faq/SpacedRepetitionFAQScreenContainer")).SpacedRepetitionFAQScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_FAQ_SCREEN]: async () =>
    (await import("./faq/FlashcardListeningFAQScreenContainer")).FlashcardListeningFAQScreenContainer,
  [ScreenName.WRITING_FAQ_SCREEN]: async () =>
    (await import("./faq/WritingFAQScreenContainer")).WritingFAQScreenContainer,
  [ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP]: async () =>
    (await import("./tooltip/LightBoxReviewGradeTooltipContainer")).LightBoxReviewGradeTooltipContainer,
};
