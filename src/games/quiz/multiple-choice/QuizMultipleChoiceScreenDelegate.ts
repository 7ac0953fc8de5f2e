/*
 * Runs a multiple choice quiz from its first question to the result. The screen model builds the
 * question iterator and the form state on top of it, and the delegate hands each pick to the form
 * delegate together with `nextQuestion` as the callback. That callback either sets up another
 * question or switches the screen to the result.
 */
import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { startOver } from "../../framework/play/startOver";
import type { QuizTerm } from "../formatQuizTerms";
import { MultipleChoiceFormDelegate, ObservableMultipleChoiceFormState } from "./MultipleChoiceFormDelegate";
import { MultipleChoiceQuestionIterator } from "./MultipleChoiceQuestionIterator";

export interface QuizMultipleChoiceParams {
  vocabularyList: readonly QuizTerm[];
  /** Are not asked for, but fill up wrong answers that are missing. */
  others: readonly QuizTerm[];
  /** Draws the terms of the next quiz, and opens it. */
  startMultipleChoiceQuiz(): void;
}

export class ObservableQuizMultipleChoiceScreen extends ObservableScreen {
  readonly questions: MultipleChoiceQuestionIterator;
  readonly multipleChoiceFormState: ObservableMultipleChoiceFormState;
  readonly multipleChoiceResult = new ObservableGradedResult(config.quiz.gradeScale);
  /** In place of the questions. */
  readonly shouldShowResult = observable.box(false);

  constructor({ vocabularyList, others }: QuizMultipleChoiceParams) {
    super();
    // The iterator comes first because the form state is built from it, and `nextQuestion` later
    // advances this same one.
    this.questions = new MultipleChoiceQuestionIterator(vocabularyList, others);
    this.multipleChoiceFormState = new ObservableMultipleChoiceFormState(this.questions);
  }
}

/** Nothing of the quiz is stored: its result goes with the screen. */
export class QuizMultipleChoiceScreenDelegate {
  private readonly formDelegate: MultipleChoiceFormDelegate;

  constructor(
    private readonly screen: OpenScreen<QuizMultipleChoiceParams, ObservableQuizMultipleChoiceScreen>,
  ) {
    const { multipleChoiceFormState, multipleChoiceResult } = screen.observableScreen;
    this.formDelegate = new MultipleChoiceFormDelegate(
      screen.observer,
      multipleChoiceFormState,
      multipleChoiceResult,
    );
  }

  readonly handleSelectAnswer = (answer: string): void =>
    this.formDelegate.checkAnswer(answer, this.nextQuestion);

  /**
   * `isDone` is asked before `next`, so the iterator is not moved past its end. With three
   * questions the first two calls set up another one, and the third shows the result.
   */
  readonly nextQuestion = (): void => {
    const { multipleChoiceFormState, questions, shouldShowResult } = this.screen.observableScreen;
    if (questions.isDone()) runInAction(() => shouldShowResult.set(true));
    else multipleChoiceFormState.setUpNextQuestion(questions.next());
  };

  /**
   * The next quiz does not open at once: the callback runs when this screen has unmounted, so two
   * quizzes are never stacked.
   */
  readonly takeAnotherQuiz = (): void =>
    startOver(this.screen, this.screen.passedProps.startMultipleChoiceQuiz);

  readonly quit = (): void => this.screen.navigatorDelegate.dismissScreen();
}
