/*
 * Describes what a skill game needs from outside itself, as one object of types without any code.
 * Most entries are ready-made helpers; saving results is a function instead, since the skill is
 * named only when it is called. The last two entries lead back to whoever opened the game.
 */
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import type { AdAfterLessonDelegate } from "@/exercises/play/AdAfterLessonDelegate";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import type { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import type { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { GameDetailSettingsDelegate } from "../../settings/detail/GameDetailSettingsDelegate";
import type { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { SkillGameParams } from "./SkillGameParams";

/** The delegates and stores that the flow of a skill game works with. `SkillGameFactory` makes them. */
export interface SkillGameTools {
  eventBus: EventBus;
  observer: Observer;
  stores: Pick<RootStores, "globalVarStore" | "learningInfoStore" | "setStore">;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  requestDialogs: RequestDialogs;
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  timerDelegate: TimerDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  adAfterLessonDelegate: AdAfterLessonDelegate;
  speaker: GameSpeaker;
  /**
   * Through this type the settings can be read but not changed.
   */
  gameCommonSettingsDelegate: Pick<GameCommonSettingsDelegate, "getCurrentSettings">;
  gameDetailSettingsDelegate: GameDetailSettingsDelegate;

  /**
   * Ask for the skill being graded: `GradeSaver` keys unsaved grades by the delegate's skill and
   * the term id, so grades of one term in two skills do not replace each other.
   */
  createSaveResultDelegate(skill: TypeSkillGame): SkillSaveResultDelegate;
  countsDelegate: SkillCountsDelegate;
  termClipDelegate: TermClipDelegate;
  /**
   * Must be listed even when the opener gave none; the value is then undefined, so check it before
   * calling.
   */
  onPlayOtherGame: SkillGameParams["onPlayOtherGame"];
  onPlayFinished: SkillGameParams["onPlayFinished"];
}
