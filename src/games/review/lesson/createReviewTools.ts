import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { createAdAfterLesson } from "@/exercises/play/AdAfterLessonDelegate";
import { createGameSpeaker } from "@/exercises/play/GameSpeaker";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import { skillTable } from "@/exercises/skills/skillTable";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { ObservableReviewLesson, ReviewLessonParams } from "./ObservableReviewLesson";

export interface ReviewSettings {
  /** The hours that level 1 waits. */
  initialInterval: number;
}

export interface ReviewSettingsReader<Settings extends ReviewSettings = ReviewSettings> {
  getCurrentSettings(): Settings;
}

export type ReviewLessonTools<Settings extends ReviewSettings = ReviewSettings> = ReturnType<
  typeof createReviewTools<Settings>
>;

/** What every review lesson works with. */
export function createReviewTools<Settings extends ReviewSettings>(
  screen: OpenScreen<ReviewLessonParams, ObservableReviewLesson>,
  skill: TypeSkillGame,
  settingsDelegate: ReviewSettingsReader<Settings>,
  /** Where what is left to review goes by other settings. */
  countSettingsDelegate: ReviewSettingsReader = settingsDelegate,
) {
  const { observableScreen: model } = screen;
  const { requests } = skillTable[skill];
  return {
    settingsDelegate,
    fetchVocabularyDelegate: new FetchVocabularyDelegate(screen),
    learningTimerDelegate: createLearningTimer(screen, model.observableLearningTimer),
    saveResultDelegate: new SkillSaveResultDelegate(
      screen,
      requests,
      model.vocabularyList,
      model.gradeListState.gradeList,
    ),
    countsDelegate: new SkillCountsDelegate(screen, requests, countSettingsDelegate),
    adAfterLessonDelegate: createAdAfterLesson(screen, model, () => model.shouldShowResult.get()),
    speaker: createGameSpeaker(screen, model.speakState),
  };
}
