/*
 * Wires the listening lesson's factory, model, delegate and view into one screen definition. The
 * factory supplies the cards for the model and then builds the delegate around that model;
 * mounting plays the first card and unmounting closes the lesson.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { FlashcardListeningLessonScreen } from "./FlashcardListeningLessonScreen";
import { FlashcardListeningLessonScreenFactory } from "./FlashcardListeningLessonScreenFactory";
import { ObservableFlashcardListeningLessonScreen } from "./ObservableFlashcardListeningLessonScreen";

/**
 * Adds this screen name to the shared params, which ties it to `ReviewLessonParams` at compile
 * time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const FlashcardListeningLessonScreenContainer = defineScreen({
  name: ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
  kind: "night",
  factory: FlashcardListeningLessonScreenFactory,
  // Needs the factory for its cards, and has to exist before the delegate, which receives it.
  model: ({ passedProps, screenFactory }) =>
    new ObservableFlashcardListeningLessonScreen(passedProps, screenFactory.cards),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ observableScreen, screenDelegate }) => (
    <FlashcardListeningLessonScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
