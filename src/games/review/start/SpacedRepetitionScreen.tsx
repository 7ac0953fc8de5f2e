/*
 * Describes the start screen of the spaced repetition review and lets defineReviewStart build it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { defineReviewStart } from "./defineReviewStart";

/**
 * It shares the INPUT skill with the listening review, so both fetch by the same method; lesson,
 * help and settings differ.
 */
export const SpacedRepetitionScreenContainer = defineReviewStart({
  screenName: ScreenName.SPACED_REPETITION_SCREEN,
  lessonScreen: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
  faqScreen: ScreenName.SPACED_REPETITION_FAQ_SCREEN,
  settingsScreen: ScreenName.SPACED_REPETITION_SETTINGS_SCREEN,
  skill: TypeSkillGame.INPUT,
  game: "anki flashcard",
  SettingsDelegate: SpacedRepetitionSettingsDelegate,
});
