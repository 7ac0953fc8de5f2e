/*
 * Describes the start screen of the listening review and lets defineReviewStart build it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { FlashcardListeningSettingsDelegate } from "../../settings/listening/FlashcardListeningSettingsDelegate";
import { defineReviewStart } from "./defineReviewStart";

/**
 * INPUT picks the fetch method and the "not enough" error code in skillTable. Without canAsk, no
 * term is turned down.
 */
export const FlashcardListeningScreenContainer = defineReviewStart({
  screenName: ScreenName.FLASHCARD_LISTENING_SCREEN,
  lessonScreen: ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN,
  faqScreen: ScreenName.FLASHCARD_LISTENING_FAQ_SCREEN,
  settingsScreen: ScreenName.FLASHCARD_LISTENING_SETTINGS_SCREEN,
  skill: TypeSkillGame.INPUT,
  game: "listen flashcard",
  SettingsDelegate: FlashcardListeningSettingsDelegate,
});
