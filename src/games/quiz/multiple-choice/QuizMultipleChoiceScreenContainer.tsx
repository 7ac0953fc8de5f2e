/*
 * Registers the multiple choice quiz as a screen and wires its parts together. The factory holds
 * the question iterator, the model takes its opening question and the total from there, and the
 * factory then builds the delegate around that model. The view gets both, so what the delegate
 * changes in the model is what the player sees.
 */
import { observable } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { ObservableQuizMultipleChoiceScreen } from "../models/ObservableQuizMultipleChoiceScreen";
import { ObservableMultipleChoiceFormState } from "./ObservableMultipleChoiceFormState";
import { QuizMultipleChoiceScreen } from "./QuizMultipleChoiceScreen";
import { QuizMultipleChoiceScreenFactory } from "./QuizMultipleChoiceScreenFactory";

export const QuizMultipleChoiceScreenContainer = defineScreen({
  name: ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN,
  kind: "night",
  factory: QuizMultipleChoiceScreenFactory,
  // Starts at index 0 with the iterator's current question, no answers picked and the result
  // hidden.
  model: ({ screenFactory: { questions } }) =>
      new ObservableQuizMultipleChoiceScreen(
        new ObservableMultipleChoiceFormState(
          questions.current(),
          0,
          questions.getNumberOfQuestions(),
          [],
          null,
        ),
        new ObservableGradedResult(config.quiz.gradeScale, 0, 0),
        observable.box(false),
      ),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ({ observableScreen, screenDelegate }) => (
    <QuizMultipleChoiceScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
