import type { EventBus } from "@/core/events/EventBus";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ShowGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import type { CourseGameParams } from "./CourseGameParams";
import type { LessonClip } from "./clips/createClip";
import type { LessonClipDelegate } from "./clips/LessonClipDelegate";
import type { SpokenText } from "./list/QuestionPrompt";
import type { PollShares } from "./multi/formatDataPoll";
import type { ObservableQuestionAids } from "./views/ObservableQuestionAids";

/** What is told about an answer before the lesson goes on. */
export interface AnswerExplanation {
  /** May hold HTML. */
  text: string;
  isRight: boolean;
  /** The answer that was chosen. */
  answer: string;
}

export interface RightAnswerOptions {
  /** Goes on at once, without saying the answer. */
  isSilent?: boolean;
  /** The question was skipped. */
  withoutPoints?: boolean;
  /** How well it was said, from 0 to 100. */
  speakScore?: number;
}

/** What the delegate of a question may ask of the lesson player. All of it is about the question in view. */
export interface QuestionPlayer {
  readonly eventBus: EventBus;
  readonly dialogDelegate: DialogDelegate;
  readonly speaker: GameSpeaker;
  readonly clips: LessonClipDelegate;
  readonly aids: ObservableQuestionAids;
  /** Looks a word up. The demo, which has no learner yet, has no dictionary either. */
  readonly showGlobalTrans: ShowGlobalTrans | undefined;
  /** Empty in the demo. */
  readonly userId: string;
  /** The learner's picture, if there is one. */
  readonly photoURL: string | undefined;
  /** The lesson around the question. */
  readonly params: CourseGameParams;
  /** Of what is learned. */
  readonly languageCode: string;
  /** An answer is being judged: further ones do nothing. */
  readonly isChecking: boolean;
  /** Gives the points, says the right answer and goes on. */
  handleAnswerCorrect(options?: RightAnswerOptions): void;
  /**
   * Counts a failure, which costs a heart in a test, and says the right answer. Then the question is asked again, or
   * `stays` in view for another try.
   */
  handleAnswerInCorrect(stays?: boolean): void;
  /** Costs a heart in a test. The question goes on, unless it was the last heart. */
  setHeartAndCheckOver(): void;
  /** Counts a failure: the right answer is worth less. */
  setQuestFalse(): void;
  getQuestFalse(): number;
  /** Counts a mistake within an answer, which takes a share of the points. */
  setFalseHitEnter(): void;
  getFalseHitEnter(): number;
  /** The clock of a test stands still while there is an answer to look at, or something to read. */
  holdClock(isHeld: boolean): void;
  /** The learner can't speak now: this question and those ahead that ask for it are left out. */
  setSkipSpeak(): void;
  /** Nobody could answer the question now: the lesson goes on without it. */
  leaveOut(): void;
  /** A flash card was gone through. The last one also ends its question. */
  updateIndexFromFlashCard(isLast: boolean): void;
  /** `onClose` follows when the learner has read it. */
  showExplain(explanation: AnswerExplanation, onClose: () => void): void;
  /** Counts a vote and tells how everybody has voted. Nothing when that cannot be known now. */
  vote(questionId: string, option: number, options: number): Promise<PollShares | undefined>;
  /** A translation into the learner's language that is at hand; empty when there is none. */
  getTransTextCache(text: string): string;
  /** An instruction that the course has not in the language of the app: translated, if that is at hand. */
  getInstruction(text: string): string;
  /** Opens a video in which the lesson's words are marked. */
  navigateToVideoDetailScreen(clip: LessonClip): void;
  /** Slowly, while the learner has that switched on. */
  speakInGame(spoken: SpokenText): void;
}
