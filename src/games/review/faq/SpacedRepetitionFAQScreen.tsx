/*
 * Binds the shared card questions to the FAQ screen of spaced repetition lessons.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { cardQuestions } from "./cardQuestions";
import { defineReviewFaq } from "./defineReviewFaq";

export const SpacedRepetitionFAQScreenContainer = defineReviewFaq(
  ScreenName.SPACED_REPETITION_FAQ_SCREEN,
  cardQuestions,
);
