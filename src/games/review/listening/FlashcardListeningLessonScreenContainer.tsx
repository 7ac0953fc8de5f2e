import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { reviewLessonStyles } from "../lesson/reviewLessonStyles";
import { FlashcardListeningLessonScreen } from "./FlashcardListeningLessonScreen";
import { FlashcardListeningLessonScreenFactory } from "./FlashcardListeningLessonScreenFactory";
import { ObservableFlashcardListeningLessonScreen } from "./ObservableFlashcardListeningLessonScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const FlashcardListeningLessonScreenContainer = defineScreen({
  name: ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
  styles: reviewLessonStyles,
  factory: FlashcardListeningLessonScreenFactory,
  model: ({ componentId, passedProps, screenFactory }) =>
    new ObservableFlashcardListeningLessonScreen(
      componentId,
      ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
      passedProps,
      screenFactory.cards,
    ),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ observableScreen, screenDelegate }) => (
    <FlashcardListeningLessonScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
