import { action, observable, observableRef, runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import type {
  MultipleChoiceQuestion,
  MultipleChoiceQuestionIterator,
} from "./MultipleChoiceQuestionIterator";

export class ObservableMultipleChoiceFormState {
  @observableRef accessor currentQuestion: MultipleChoiceQuestion;
  /** From 0. */
  @observable accessor currentQuestionIndex = 0;
  readonly numOfQuestions: number;
  /** In the order in which they were picked for the current question. */
  @observableRef accessor selectedAnswers: readonly string[] = [];
  /** What the form is to play. It sets it back to null when that has ended. */
  @observable accessor containerAnimation: "fadeOutDown" | "shake" | null = null;

  constructor(questions: MultipleChoiceQuestionIterator) {
    this.currentQuestion = questions.current();
    this.numOfQuestions = questions.getNumberOfQuestions();
  }

  get hasCorrectAnswer(): boolean {
    return this.selectedAnswers.includes(this.currentQuestion.correctAnswer);
  }

  @action setUpNextQuestion(question: MultipleChoiceQuestion): void {
    this.currentQuestion = question;
    this.currentQuestionIndex++;
    this.selectedAnswers = [];
    this.containerAnimation = null;
  }
}

/** Judges the answers. Each one picked is an attempt, and the question stays until the right one is found. */
export class MultipleChoiceFormDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly formState: ObservableMultipleChoiceFormState,
    private readonly result: ObservableGradedResult,
  ) {}

  /** @param onAnswerCorrect the question has left the screen */
  checkAnswer(answer: string, onAnswerCorrect: () => void): void {
    const { formState, result } = this;
    // A quick second touch must not move on twice.
    if (formState.hasCorrectAnswer) return;
    runInAction(() => {
      formState.selectedAnswers = [...formState.selectedAnswers, answer];
      if (formState.hasCorrectAnswer) result.correctAttempts++;
      else result.incorrectAttempts++;
      formState.containerAnimation = formState.hasCorrectAnswer ? "fadeOutDown" : "shake";
    });
    if (formState.hasCorrectAnswer)
      this.observer.when(() => formState.containerAnimation === null, onAnswerCorrect);
  }
}
