/*
 * Defines the writing quiz screen by way of a factory, which holds the questions and makes the
 * delegate. The model is built first, from the current question and the settings, and is then
 * handed to the factory for the delegate. Both rest on the one question iterator of that factory,
 * so they have to come from the same instance. The clock runs from mounting on, and unmounting
 * closes the delegate.
 */
import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableQuizWritingScreen } from "../models/ObservableQuizWritingScreen";
import { ObservableWritingFormState } from "./ObservableWritingFormState";
import { ObservableWritingResult } from "./ObservableWritingResult";
import { QuizWritingScreen } from "./QuizWritingScreen";
import { QuizWritingScreenFactory } from "./QuizWritingScreenFactory";

export const QuizWritingScreenContainer = defineScreen({
  name: ScreenName.QUIZ_WRITING_SCREEN,
  kind: "night",
  factory: QuizWritingScreenFactory,
  // The form state starts at the question the iterator stands on, along with the number of all
  // questions. The factory passes the same iterator to the delegate, so a second one made here
  // would let the two drift apart.
  model: ({ screenFactory }) => {
    const { questions } = screenFactory;
    const settings = screenFactory.createQuizSettingsDelegate().getCurrentSettings();
    return new ObservableQuizWritingScreen(
      0,
      new ObservableWritingFormState(
        questions.current(),
        questions.getNumberOfQuestions(),
        settings.writingAutoShowKeyboard,
      ),
      new ObservableWritingResult(),
      settings.writingHighlightOnError,
      observable.box(false),
      observable.box(ActivityState.INACTIVE),
    );
  },
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.startTimer(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <QuizWritingScreen
      screen={observableScreen}
      langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
      delegate={screenDelegate}
    />
  ),
});
