import { ModeMixGame } from "@/core/enums/ModeMixGame";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import type { QuestionQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "../multi/AnswerPool";
import { MixQuestion } from "./MixQuestion";
import type { ObservableMixGameQuestions } from "./ObservableMixGameQuestions";
import { planQuestions } from "./planQuestions";

/** Asks the planned questions. One that was answered wrong comes back at the end. */
export class MixGameQuestionIterator implements QuestionQueue {
  private planned: ObservableMixGameQuestions[] = [];
  private current: ObservableMixGameQuestions | undefined;
  private answers = new AnswerPool();

  /** @param getKinds the ids of the chosen kinds */
  constructor(readonly getKinds: () => readonly string[]) {}

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    // One answer alone is no choice, and one letter nothing to build.
    this.planned = planQuestions(terms, this.getKinds()).filter(({ mode, vocabulary }) => {
      if (mode === ModeMixGame.MULTIPLE_CHOICE) return this.answers.mixIn(vocabulary).length > 1;
      return mode !== ModeMixGame.WORD_CONSTRUCTOR || this.answers.mixLetters(vocabulary).length > 1;
    });
  }

  /** The words that wrong answers are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    this.answers = new AnswerPool(terms);
  }

  getNumberOfQuestionLeft(): number {
    return this.planned.length;
  }

  next(isRetry: boolean): MixQuestion | undefined {
    if (isRetry && this.current) this.planned.push(this.current);
    this.current = this.planned.shift();
    return this.current && new MixQuestion(this.current, this.answers);
  }

  /** What is still ahead asks for no speaking; a mistake that would have come back doesn't either. */
  leaveOutSpeaking(): void {
    this.planned = this.planned.filter(({ mode }) => mode !== ModeMixGame.SPEAK);
  }

  reset(): void {
    this.planned = [];
    this.current = undefined;
  }
}
