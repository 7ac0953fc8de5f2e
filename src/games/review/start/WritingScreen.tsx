/*
 * Describes the start screen of the writing review and lets defineReviewStart build it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { formatQuizTerms } from "../../quiz/formatQuizTerms";
import { WritingSettingsDelegate } from "../../settings/writing/WritingSettingsDelegate";
import { defineReviewStart } from "./defineReviewStart";

/**
 * canAsk tries one term at a time: an empty quiz list means no. It applies to the fetch and to the
 * check for playing for fun.
 */
export const WritingScreenContainer = defineReviewStart({
  screenName: ScreenName.WRITING_SCREEN,
  lessonScreen: ScreenName.WRITING_LESSON_SCREEN,
  faqScreen: ScreenName.WRITING_FAQ_SCREEN,
  settingsScreen: ScreenName.WRITING_SETTINGS_SCREEN,
  skill: TypeSkillGame.WRITING,
  game: "writing",
  SettingsDelegate: WritingSettingsDelegate,
  // A term without a meaning cannot be asked for.
  canAsk: (term) => formatQuizTerms([term]).length > 0,
});
