/*
 * Describes the set of services that a review lesson is handed when it opens: fetching, saving,
 * timing, sound, ads and navigation. It holds types only, so nothing here runs.
 */
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { AdAfterLessonDelegate } from "@/exercises/play/AdAfterLessonDelegate";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { SkillCountsDelegate } from "@/exercises/skills/SkillCountsDelegate";
import type { SkillSaveResultDelegate } from "@/exercises/skills/SkillSaveResultDelegate";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { ReviewLessonParams } from "./ReviewLessonParams";

/** What every review lesson works with. `ReviewLessonFactory` makes them. */
export interface ReviewLessonTools {
  observer: Observer;
  /**
   * Typed by way of `RootStores`, so it follows that store's type when it changes.
   */
  learningInfoStore: RootStores["learningInfoStore"];
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  /**
   * Has to be of the same skill as `countsDelegate`; the factory takes the classes of both from
   * one row of `skillTable`.
   */
  saveResultDelegate: SkillSaveResultDelegate;
  countsDelegate: SkillCountsDelegate;
  /** Knows how many hours level 1 waits. */
  settingsDelegate: { getCurrentSettings(): { initialInterval: number } };
  /**
   * Asks for the state of the result through a function, so it sees the value of the moment.
   */
  adAfterLessonDelegate: AdAfterLessonDelegate;
  speaker: GameSpeaker;
  /** Silent when the learner has switched the sounds of games off. */
  playGameEnd(): void;
  /**
   * The same function that the start screen passed in the params.
   */
  startLesson: ReviewLessonParams["startLesson"];
}
