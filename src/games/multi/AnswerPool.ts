import { foldCase } from "@/core/text/foldCase";
import { shuffle } from "@/core/utils/shuffle";

const ANSWERS = 4;

/** The texts that wrong answers are drawn from. */
export class AnswerPool {
  private readonly answers: ReadonlyMap<string, string>;

  constructor(answers: readonly string[] = []) {
    this.answers = new Map(answers.filter(Boolean).map((answer) => [foldCase(answer), answer]));
  }

  /** Whether every question can offer enough to choose from. */
  get isEnough(): boolean {
    return this.answers.size >= ANSWERS;
  }

  /** The right answer among wrong ones. */
  mixIn(right: string): string[] {
    const wrong = [...this.answers].flatMap(([key, answer]) => (key === foldCase(right) ? [] : [answer]));
    return shuffle([right, ...shuffle(wrong).slice(0, ANSWERS - 1)]);
  }
}
