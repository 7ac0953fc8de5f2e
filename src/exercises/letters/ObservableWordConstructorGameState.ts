import { action, computed, observable, observableRef } from "mobx";
import { foldCase } from "@/core/text/foldCase";
import { ObservableSkillGameState } from "../play/ObservableSkillGameState";
import { splitLetters } from "./splitLetters";

/** A term to build, in whatever question it is asked for. */
export interface BuiltTerm {
  vocabularyTerm: string;
  /** The pieces to build it with. */
  words: readonly string[];
}

export class ObservableWordConstructorGameState<
  Question extends BuiltTerm = BuiltTerm,
> extends ObservableSkillGameState<Question> {
  /** The letters to build with. */
  @observableRef accessor words: readonly string[] = [];
  /** For each letter of the term the place in `words` of the one that the learner put there. */
  readonly slots = observable.array<number | undefined>([]);
  /** The slots that hints have filled. */
  readonly hintedSlots = observable.set<number>();

  /** Starts to build the current question's term. */
  @action resetSession(): void {
    this.words = this.currentQuestion?.words ?? [];
    this.slots.replace(this.letters.map(() => undefined));
    this.hintedSlots.clear();
  }

  /** The letters to find. */
  @computed get letters(): readonly string[] {
    return splitLetters(this.currentQuestion?.vocabularyTerm ?? "")
      .filter(({ isLetter }) => isLetter)
      .map(({ text }) => text);
  }

  get usedHint(): number {
    return this.hintedSlots.size;
  }

  @computed get isComplete(): boolean {
    return this.slots.every((key) => key !== undefined);
  }

  @computed get isCorrect(): boolean {
    return this.slots.every((_, slot) => this.isSlotCorrect(slot));
  }

  /** Letters that look the same stand for each other. */
  isSlotCorrect(slot: number): boolean {
    const key = this.slots[slot];
    return key !== undefined && this.fits(key, slot);
  }

  fits(key: number, slot: number): boolean {
    return foldCase(this.words[key] ?? "") === foldCase(this.letters[slot] ?? "");
  }
}
