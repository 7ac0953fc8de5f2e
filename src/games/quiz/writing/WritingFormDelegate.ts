import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableWritingFormState } from "./ObservableWritingFormState";
import type { ObservableWritingResult } from "./ObservableWritingResult";

/** Gives hints, and keeps account of how each term was answered. */
export class WritingFormDelegate {
  /** @param fetchSynonyms finds the learner's other words with one of the meanings */
  constructor(
    private readonly observer: Observer,
    private readonly formState: ObservableWritingFormState,
    private readonly writingResult: ObservableWritingResult,
    private readonly fetchSynonyms: (term: string, meanings: readonly string[]) => Promise<string[]>,
  ) {}

  /** The question is in view. */
  readonly findSynonyms = async (): Promise<void> => {
    const { formState } = this;
    const { currentQuestion } = formState;
    const synonyms = await this.fetchSynonyms(this.term.vocabularyTerm, [currentQuestion.meaning]);
    runInAction(() => {
      if (formState.currentQuestion === currentQuestion) formState.answersMore = synonyms;
    });
  };

  /** Follows the field: an answer that stands there counts when the time is up. */
  readonly type = (_text: string, isCorrect: boolean): void =>
    runInAction(() => {
      this.formState.isAnswered = isCorrect;
    });

  /** The term is being said. After the answer that is no help. */
  readonly recordHeard = (): void =>
    runInAction(() => {
      if (!this.formState.isOver) this.formState.wasHeard = true;
    });

  recordWhetherHintUsed(): void {
    const { isCurrentAnswerCorrect, wasHelped } = this.formState;
    const isAlone = isCurrentAnswerCorrect && !wasHelped;
    this.record(isAlone ? "vocabularyIdsWithNoHintsUsed" : "vocabularyIdsWithHintsUsed");
  }

  readonly showHint = (): void =>
    runInAction(() => {
      this.formState.currentHint = this.takeHint(this.term.vocabularyTerm);
    });

  readonly showHintPhonetic = (): void =>
    runInAction(() => {
      this.formState.currentHintPhonetic = this.takeHint(this.term.pronunciation);
    });

  readonly onMultiLine = (multiLine: boolean): void =>
    runInAction(() => {
      this.formState.multiLine = multiLine;
    });

  readonly setFocus = (): void =>
    runInAction(() => {
      this.formState.focusRequests++;
    });

  skip(): void {
    this.record("skippedVocabularyIds");
  }

  /** `callback` runs once the question has left the screen. */
  fadeOut(callback: () => void): void {
    const { formState } = this;
    runInAction(() => {
      formState.shouldRunFadeOutAnimation = true;
    });
    this.observer.when(() => !formState.shouldRunFadeOutAnimation, callback);
  }

  /** Each hint shows more than the one before: 1, 3, 6, 10 characters. */
  private takeHint(text: string): string {
    const count = ++this.formState.numOfHintsUsedForCurrentQuestion;
    const characters = Array.from(text);
    const shown = characters.slice(0, (count * (count + 1)) / 2);
    return shown.length < characters.length ? `${shown.join("")}__` : text;
  }

  private record(
    list: "vocabularyIdsWithNoHintsUsed" | "vocabularyIdsWithHintsUsed" | "skippedVocabularyIds",
  ) {
    runInAction(() => this.writingResult[list].push(this.term.vocabularyId));
  }

  private get term() {
    return this.formState.currentQuestion.testingVocabulary;
  }
}
