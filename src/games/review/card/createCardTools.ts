/*
 * Builds the helpers that a card lesson's delegate works with: the general review tools, set up
 * for the INPUT skill, and a speaker of its own for examples, which is built on the screen's
 * speakExamState.
 */
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { createReviewTools, type ReviewSettingsReader } from "../lesson/createReviewTools";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";

/**
 * Derived from what the function returns, so a tool added there is known to the delegates without
 * a second declaration.
 */
export type CardLessonTools<Settings = unknown> = ReturnType<typeof createCardTools<Settings>>;

/** What the lessons with cards work with. */
export const createCardTools = <Settings>(
  screen: OpenScreen<ReviewLessonParams, ObservableSpacedRepetitionLessonScreen>,
  settingsDelegate: ReviewSettingsReader<Settings>,
) => ({
  ...createReviewTools(screen, TypeSkillGame.INPUT, settingsDelegate),
  exampleSpeaker: new GameSpeaker(
    new SpeakDelegate(screen.rootStore),
    screen.rootStore.setStore,
    screen.observableScreen.speakExamState,
  ),
});
