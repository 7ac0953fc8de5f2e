/*
 * Ties the making, counting, leading and drawing of flash cards into one question kind.
 */
import { defineQuestionKind } from "../kinds/QuestionKind";
import { createCards } from "./createCards";
import { FlashCardDelegate } from "./FlashCardDelegate";
import { FlashCardView } from "./FlashCardView";

/** Its points come card by card. */
export const flashCardKind = defineQuestionKind({
  createModel: createCards,
  countSteps: (cards) => cards.length,
  // A card that has its translation gives an empty text here.
  getTexts: (cards) => cards.map(({ untranslated }) => untranslated),
  createDelegate: (cards, player) => new FlashCardDelegate(cards, player),
  view: FlashCardView,
});
