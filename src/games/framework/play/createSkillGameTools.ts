/*
 * Gathers the delegates that a skill game's flow runs on, from fetching terms to saving results
 * and the ad after the lesson. They are built from one open screen and so work on the same
 * observable model, event bus and stores. The game's rules decide whether it is timed and which
 * skill is counted, and the model's class decides whether speech and clips get a state to write
 * to. `SkillGameTools` is inferred from the returned object, so a tool added there belongs to the
 * type at once.
 */
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import { createAdAfterLesson } from "@/exercises/play/AdAfterLessonDelegate";
import { createGameSpeaker } from "@/exercises/play/GameSpeaker";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { createGameTimer, TimerDelegate } from "@/exercises/play/TimerDelegate";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import { createLearningTimer } from "@/gamification/learning/createLearningTimer";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { GameDetailSettingsDelegate } from "../../settings/detail/GameDetailSettingsDelegate";
import { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import { ObservableSpokenGameScreen } from "../models/ObservableSpokenGameScreen";
import type { SkillGameParams } from "./SkillGameParams";

/** What the flow of a skill game works with. */
export type SkillGameTools = ReturnType<typeof createSkillGameTools>;

/**
 * Called by `defineSkillGame` while it makes the game's delegate. The screen's model must exist by
 * then, because its class and its learning timer are read right here.
 */
export function createSkillGameTools<Question extends SkillQuestion>(
  open: OpenScreen<SkillGameParams, SkillGameModel<Question>>,
  { skill, isUntimed }: SkillGameRules,
) {
  const { dialogDelegate, eventBus, navigatorDelegate, observableScreen, observer, rootStore } = open;
  const { setStore } = rootStore;
  const gameCommonSettingsDelegate: Pick<GameCommonSettingsDelegate, "getCurrentSettings"> =
    new GameCommonSettingsDelegate(setStore);
  // Checked by class, not by shape: a game that reads aloud needs a model that extends
  // `ObservableSpokenGameScreen`. For any other model this is undefined, and the speaker and the
  // clip delegate are made without a state.
  const spoken = observableScreen instanceof ObservableSpokenGameScreen ? observableScreen : undefined;
  // An untimed game gets a timer delegate too, with a condition that always answers false, so the
  // flow needs no case for a missing timer.
  return {
    eventBus,
    observer,
    rootStore,
    navigatorDelegate,
    dialogDelegate,
    requestDialogs: new RequestDialogs(dialogDelegate),
    fetchVocabularyDelegate: new FetchVocabularyDelegate(open),
    timerDelegate: isUntimed
      ? new TimerDelegate(observer, observableScreen, () => false)
      : createGameTimer(open, observableScreen),
    learningTimerDelegate: createLearningTimer(open, observableScreen.observableLearningTimer),
    adAfterLessonDelegate: createAdAfterLesson(
      open,
      observableScreen,
      () => observableScreen.gameState.showResult,
    ),
    speaker: createGameSpeaker(open, spoken?.speakState),
    termClipDelegate: new TermClipDelegate(eventBus, spoken?.wordHunts),
    gameCommonSettingsDelegate,
    gameDetailSettingsDelegate: new GameDetailSettingsDelegate(eventBus, setStore),
    // A function, as the caller names the reviewed skill for each save. The terms and grades are
    // read from the screen at the call, so call it once they are in place.
    createSaveResultDelegate: (reviewed: TypeSkillGame) =>
      new SkillSaveResultDelegate(
        open,
        reviewed,
        observableScreen.vocabularyList,
        observableScreen.gradeListState.gradeList,
      ),
    countsDelegate: new SkillCountsDelegate(open, skill),
    params: open.passedProps,
  };
}
