import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import type { ObservableMultipleChoiceFormState } from "./ObservableMultipleChoiceFormState";

interface AnswerCallbacks {
  /** The question has left the screen. */
  onAnswerCorrect(): void;
  onAnswerIncorrect(): void;
}

/** Judges the answers. Each one picked is an attempt, and the question stays until the right one is found. */
export class MultipleChoiceFormDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly formState: ObservableMultipleChoiceFormState,
    private readonly result: ObservableGradedResult,
  ) {}

  checkAnswer(answer: string, { onAnswerCorrect, onAnswerIncorrect }: AnswerCallbacks): void {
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
    else onAnswerIncorrect();
  }
}
