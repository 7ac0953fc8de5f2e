/*
 * Builds the review strategy screen for cards that are read aloud, handing defineStrategyScreen
 * the listening strategies and the settings delegate as a class, not as an instance.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineStrategyScreen } from "../strategy/defineStrategyScreen";
import { listeningStrategies } from "../strategy/strategies";
import { FlashcardListeningSettingsDelegate } from "./FlashcardListeningSettingsDelegate";

export const FlashcardListeningReviewSettingContainer = defineStrategyScreen({
  name: ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN,
  owner: "FLASHCARD_LISTENING",
  strategies: listeningStrategies,
  SettingsDelegate: FlashcardListeningSettingsDelegate,
});
