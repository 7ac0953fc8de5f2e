import { runInAction } from "mobx";
import type { ObservableWordConstructorGameState } from "./ObservableWordConstructorGameState";

/** The third one takes the last points of the word. */
const HINTS = 3;

/** Moves letters between the keys and the slots of the answer. */
export class WordConstructorDelegate {
  constructor(private readonly gameState: ObservableWordConstructorGameState) {}

  get hintsLeft(): number {
    return HINTS - this.gameState.usedHint;
  }

  /** Puts a letter into the first free slot. */
  readonly onSelectChoice = (key: number): void => {
    const { slots, checking } = this.gameState;
    const free = slots.indexOf(undefined);
    if (checking || free < 0 || slots.includes(key)) return;
    runInAction(() => {
      slots[free] = key;
    });
  };

  /** Takes a letter back, unless it came from a hint. */
  readonly onRemoveSelectChoice = (slot: number): void => {
    const { slots, hintedSlots, checking } = this.gameState;
    if (checking || hintedSlots.has(slot)) return;
    runInAction(() => {
      slots[slot] = undefined;
    });
  };

  /** Puts the first letter right that is missing or wrong. */
  readonly onChooseHint = (): void => {
    const { gameState } = this;
    const { slots, hintedSlots, words, checking } = gameState;
    const slot = slots.findIndex((_, place) => !gameState.isSlotCorrect(place));
    if (checking || slot < 0 || this.hintsLeft <= 0) return;
    const isFree = (key: number) => !slots.includes(key);
    const isMisplaced = (key: number) => !gameState.isSlotCorrect(slots.indexOf(key));
    const fitting = words.map((_, key) => key).filter((key) => gameState.fits(key, slot));
    const key = fitting.find(isFree) ?? fitting.find(isMisplaced);
    if (key === undefined) return;
    runInAction(() => {
      const before = slots.indexOf(key);
      if (before >= 0) slots[before] = undefined;
      slots[slot] = key;
      hintedSlots.add(slot);
    });
  };
}
