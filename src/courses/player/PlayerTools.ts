/*
 * Names what a lesson is played with, as types alone: with nothing but type imports, it adds no
 * code at run time. Delegates, stores and sound come in one object, so code that plays a lesson
 * can be handed its surroundings instead of making them. Some members hold state of the play in
 * memory, so those who use them have to share the same object.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { TimerDelegate } from "@/exercises/play/TimerDelegate";
import type { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { TranslateGlobalDelegate } from "../translation/TranslateGlobalDelegate";
import type { LessonClipDelegate } from "./clips/LessonClipDelegate";
import type { FinalExamDelegate } from "./FinalExamDelegate";
import type { LessonExitDelegate } from "./LessonExitDelegate";
import type { LessonFetcher } from "./LessonFetcher";
import type { LessonResultDelegate } from "./LessonResultDelegate";
import type { MilestoneDelegate } from "./MilestoneDelegate";
import type { QuestionScorer } from "./QuestionScorer";
import type { SkillResultDelegate } from "./SkillResultDelegate";

/** What the lesson player works with. Its factory makes them. */
export interface PlayerTools {
  eventBus: EventBus;
  stores: Pick<
    RootStores,
    | "userStore"
    | "courseStore"
    | "categoryStore"
    | "globalVarStore"
    | "setStore"
    | "networkStore"
    | "translateCacheStore"
    | "learningInfoStore"
  >;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  speaker: GameSpeaker;
  clips: LessonClipDelegate;
  timerDelegate: TimerDelegate;
  learningTimerDelegate: LearningTimerDelegate;
  lessonFetcher: LessonFetcher;
  /**
   * Holds failures and mistakes by question id; a second scorer would start from zero.
   */
  scorer: QuestionScorer;
  results: LessonResultDelegate;
  /**
   * Keeps grades that are not stored yet, so it must outlast the single question.
   */
  skillResults: SkillResultDelegate;
  exit: LessonExitDelegate;
  milestones: MilestoneDelegate;
  finalExam: FinalExamDelegate;
  translateGlobalDelegate: TranslateGlobalDelegate;
  /** Silent when the learner has switched the sounds of games off. */
  playGameWin(): void;
}
