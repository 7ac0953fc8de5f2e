/*
 * Binds the shared card questions to the FAQ screen of the listening flashcards.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { cardQuestions } from "./cardQuestions";
import { defineReviewFaq } from "./defineReviewFaq";

export const FlashcardListeningFAQScreenContainer = defineReviewFaq(
  ScreenName.FLASHCARD_LISTENING_FAQ_SCREEN,
  cardQuestions,
);
