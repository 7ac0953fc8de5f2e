/*
 * What a card lesson's delegate needs beyond the tools of any review lesson: the cards in order,
 * and a separate speaker for examples.
 */
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { ReviewLessonTools } from "../lesson/ReviewLessonTools";
import type { ReviewActionMenuDelegate } from "./ReviewActionMenuDelegate";
import type { ReviewIterator } from "./ReviewIterator";

export interface CardLessonTools extends ReviewLessonTools {
  cards: ReviewIterator;
  exampleSpeaker: GameSpeaker;
  actionMenuDelegate: ReviewActionMenuDelegate;
}
