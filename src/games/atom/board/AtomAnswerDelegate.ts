import { splitLetters } from "@/exercises/letters/splitLetters";
import type { AtomParticleDelegate } from "./AtomParticleDelegate";
import {
  AtomShellType,
  type ObservableAtomPlayScreen,
  type ObservableParticle,
} from "./ObservableAtomPlayScreen";

type Run = readonly ObservableParticle[];

/** Reads the letters of a shell clockwise, from wherever the word begins. */
export class AtomAnswerDelegate {
  constructor(
    private readonly board: ObservableAtomPlayScreen,
    private readonly particleDelegate: AtomParticleDelegate,
  ) {}

  /** The whole word stands on one shell. Other letters may lie anywhere but in it. */
  isComplete(): boolean {
    const { length } = this.letters;
    return [AtomShellType.INNER, AtomShellType.OUTER].some((shellType) =>
      this.getRuns(shellType).some((run) => run.length === length),
    );
  }

  /** The longest pieces of the word, of two letters or more. */
  getCorrectParticleSubsetsInOneShell(shellType: AtomShellType): Run[] {
    const runs = this.getRuns(shellType);
    // A run that begins one letter earlier, and is longer, holds this one.
    return runs.filter((run, at) => run.length > 1 && (runs.at(at - 1)?.length ?? 0) <= run.length);
  }

  /** The longest piece of the word from each letter of the shell on. */
  private getRuns(shellType: AtomShellType): Run[] {
    const { letters } = this;
    const ring = this.particleDelegate.getRing(shellType);
    return ring.map((_, start) => {
      const turned = [...ring.slice(start), ...ring.slice(0, start)];
      const lengths = letters.map((_, from) => {
        const end = turned.findIndex(({ character }, at) => character !== letters[from + at]);
        return end < 0 ? turned.length : end;
      });
      return turned.slice(0, Math.max(...lengths));
    });
  }

  private get letters(): string[] {
    return splitLetters(this.board.question.answer).map(({ text }) => text);
  }
}
