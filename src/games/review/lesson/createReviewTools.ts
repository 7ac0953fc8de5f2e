/*
 * Puts together the services of a review lesson around one open screen and its model. The caller
 * brings the skill and a settings reader; the skill goes to both the saving and the counting
 * delegate, which keeps them in step.
 */
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { createAdAfterLesson } from "@/exercises/play/AdAfterLessonDelegate";
import { createGameSpeaker } from "@/exercises/play/GameSpeaker";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { ObservableReviewLesson, ReviewLessonParams } from "./ObservableReviewLesson";

/**
 * Generic, so that each lesson gets its own settings back fully typed from
 * `tools.settingsDelegate`.
 */
export interface ReviewSettingsReader<Settings> {
  getCurrentSettings(): Settings;
}

/**
 * Derived from the function below: a tool added there appears here by itself. Code that reads no
 * settings can leave the type argument out.
 */
export type ReviewLessonTools<Settings = unknown> = ReturnType<typeof createReviewTools<Settings>>;

/** What every review lesson works with. */
export function createReviewTools<Settings>(
  screen: OpenScreen<ReviewLessonParams, ObservableReviewLesson>,
  skill: TypeSkillGame,
  settingsDelegate: ReviewSettingsReader<Settings>,
) {
  // The model must exist before the tools, as its timer, term list, grades and speaking state are
  // handed out here.
  const { observableScreen: model } = screen;
  return {
    settingsDelegate,
    fetchVocabularyDelegate: new FetchVocabularyDelegate(screen),
    learningTimerDelegate: createLearningTimer(screen, model.observableLearningTimer),
    saveResultDelegate: new SkillSaveResultDelegate(
      screen,
      skill,
      model.vocabularyList,
      model.gradeListState.gradeList,
    ),
    countsDelegate: new SkillCountsDelegate(screen, skill),
    adAfterLessonDelegate: createAdAfterLesson(screen, model, () => model.shouldShowResult.get()),
    speaker: createGameSpeaker(screen, model.speakState),
  };
}
