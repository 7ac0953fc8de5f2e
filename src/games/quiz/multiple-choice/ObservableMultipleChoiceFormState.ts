import { action, observable, observableRef } from "mobx";
import type { MultipleChoiceQuestion } from "./MultipleChoiceQuestion";

export class ObservableMultipleChoiceFormState {
  @observableRef accessor currentQuestion: MultipleChoiceQuestion;
  /** From 0. */
  @observable accessor currentQuestionIndex: number;
  /** In the order in which they were picked for the current question. */
  @observableRef accessor selectedAnswers: readonly string[];
  /** What the form is to play. It sets it back to null when that has ended. */
  @observable accessor containerAnimation: "fadeOutDown" | "shake" | null;

  constructor(
    currentQuestion: MultipleChoiceQuestion,
    currentQuestionIndex: number,
    readonly numOfQuestions: number,
    selectedAnswers: readonly string[],
    containerAnimation: "fadeOutDown" | "shake" | null,
  ) {
    this.currentQuestion = currentQuestion;
    this.currentQuestionIndex = currentQuestionIndex;
    this.selectedAnswers = selectedAnswers;
    this.containerAnimation = containerAnimation;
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
