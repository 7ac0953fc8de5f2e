/*
 * Wires up the writing lesson from what its factory makes. The factory holds one question iterator
 * and one set of settings, which model and delegate share: the model shows the current question,
 * and the delegate moves on from there. Mounting starts that question, unmounting closes the
 * delegate, and the back button leaves through leaveByAd.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableWritingFormState } from "../../quiz/writing/ObservableWritingFormState";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ObservableWritingLessonScreen } from "./ObservableWritingLessonScreen";
import { WritingLessonScreen } from "./WritingLessonScreen";
import { WritingLessonScreenFactory } from "./WritingLessonScreenFactory";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WRITING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const WritingLessonScreenContainer = defineScreen({
  name: ScreenName.WRITING_LESSON_SCREEN,
  kind: "night",
  factory: WritingLessonScreenFactory,
  // Asks for the current question without moving the iterator, so the delegate's first step leads
  // to the second question.
  model: ({ passedProps, screenFactory: { questions, settings } }) =>
    new ObservableWritingLessonScreen(
      passedProps,
      new ObservableWritingFormState(
        questions.current(),
        questions.getNumberOfQuestions(),
        settings.autoShowKeyboard,
      ),
      settings.highlightOnError,
    ),
  // Needs the finished model, whose form state and result the delegate's helpers write to.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.startQuestion(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <WritingLessonScreen
      screen={observableScreen}
      langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
      delegate={screenDelegate}
    />
  ),
});
