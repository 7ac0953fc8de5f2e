/*
 * Maps the names of the review screens to loaders for their containers. A loader imports its
 * module when it is called, not when this table is read, so listing a screen here does not load
 * its code. The brackets around the awaited import matter, because the container is an export of
 * the loaded module and not of the promise.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The reviews with cards and in writing: where they start, their lessons, and what explains them. */
export const reviewScreens: ScreenContainerTable = {
  [ScreenName.SPACED_REPETITION_SCREEN]: async () =>
    (await import("./start/SpacedRepetitionScreen")).SpacedRepetitionScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_SCREEN]: async () =>
    (await import("./start/FlashcardListeningScreen")).FlashcardListeningScreenContainer,
  [ScreenName.WRITING_SCREEN]: async () => (await import("./start/WritingScreen")).WritingScreenContainer,
  [ScreenName.SPACED_REPETITION_LESSON_SCREEN]: async () =>
    (await import("./flashcards/SpacedRepetitionLessonScreen")).SpacedRepetitionLessonScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: async () =>
    (await import("./listening/FlashcardListeningLessonScreen")).FlashcardListeningLessonScreenContainer,
  [ScreenName.WRITING_LESSON_SCREEN]: async () =>
    (await import("./writing/WritingLessonScreen")).WritingLessonScreenContainer,
  // The three FAQ loaders share one module, which is evaluated once however many of them run; they
  // differ in the export they pick.
  [ScreenName.SPACED_REPETITION_FAQ_SCREEN]: async () =>
    (await import("./faq/reviewFaqScreens")).SpacedRepetitionFAQScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_FAQ_SCREEN]: async () =>
    (await import("./faq/reviewFaqScreens")).FlashcardListeningFAQScreenContainer,
  [ScreenName.WRITING_FAQ_SCREEN]: async () =>
    (await import("./faq/reviewFaqScreens")).WritingFAQScreenContainer,
  [ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP]: async () =>
    (await import("./tooltip/LightBoxReviewGradeTooltip")).LightBoxReviewGradeTooltipContainer,
};
