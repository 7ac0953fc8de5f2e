import { action, computed, observable, observableRef } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CourseContext } from "../records/CourseContext";
import { ObservableCourseReview } from "../review/CourseReviewDelegate";
import type { CourseGameParams } from "./CourseGameParams";
import type { ObservableCourseGameQuestions } from "./list/ObservableCourseGameQuestions";
import type { AnswerExplanation } from "./QuestionPlayer";
import { ObservableQuestionAids } from "./views/ObservableQuestionAids";

type GradeScale = Readonly<Record<string, readonly [lowest: number, highest: number]>>;

class ObservableCourseGameResult {
  /** Both are counted in tests only. */
  @observable accessor correctAttempts = 0;
  @observable accessor incorrectAttempts = 0;
  /** There are due or new words: in the word book that takes the lesson's, and in any. */
  @observable accessor isReviewWordByCategory = false;
  @observable accessor isReviewWordAll = false;
  /** The learner's rating of the lesson in stars; -1 until there is one. */
  @observable accessor numberRate = -1;

  /** A new play. */
  @action reset(): void {
    Object.assign(this, { correctAttempts: 0, incorrectAttempts: 0, numberRate: -1 });
  }

  @computed get correctPercentage(): number | undefined {
    const attempts = this.correctAttempts + this.incorrectAttempts;
    return attempts === 0 ? undefined : Math.round((this.correctAttempts / attempts) * 100);
  }

  get grade(): string {
    const percentage = this.correctPercentage;
    const gradeScale: GradeScale = config.quiz.gradeScale;
    const found = Object.entries(gradeScale).find(
      ([, [lowest, highest]]) => percentage !== undefined && percentage >= lowest && percentage <= highest,
    );
    return found?.[0] ?? "N/A";
  }
}

/** What counts in one play of a lesson. */
class ObservableCourseGameGameStats {
  /** With the bonus. */
  @observable accessor score = 0;
  @observable accessor bonus = 0;
  /** The hearts used: only tests have any. */
  @observable accessor heart = 0;
  /** How many steps the lesson's progress has: a question is one, but for flash cards, which are one each. */
  @observable accessor total = 1;
  @observable accessor totalQuestion = 1;
  /** The questions passed. */
  @observable accessor indexQuestion = 0;
  /** The steps done. */
  @observable accessor indexProgress = 0;

  /** A new play; what is not given is 0. */
  @action reset(start: Partial<ObservableCourseGameGameStats> = {}): void {
    const { score = 0, bonus = 0, heart = 0, indexQuestion = 0, indexProgress = 0 } = start;
    Object.assign(this, { score, bonus, heart, indexQuestion, indexProgress });
    // Shares are taken of both.
    this.total = Math.max(start.total ?? 0, 1);
    this.totalQuestion = Math.max(start.totalQuestion ?? 0, 1);
  }
}

/**
 * A test waits at its start, and ends in "stopped" or "passed". A lesson ends in its result, after which the learner may
 * have come to a milestone of the course.
 */
export type PlayPhase =
  "preparing" | "failed" | "start" | "playing" | "result" | "milestone" | "stopped" | "passed";

/** One showing of a question: it is asked anew after a wrong answer. */
export interface ShownQuestion {
  /** Tells showings apart. */
  key: number;
  asked: ObservableCourseGameQuestions;
  /** Made by the question's kind. */
  delegate: unknown;
}

export class ObservableCourseGameScreen extends ObservableScreen {
  @observable accessor phase: PlayPhase = "preparing";
  @observableRef accessor failure: Failure | undefined;
  @observableRef accessor questions: readonly ObservableCourseGameQuestions[] = [];
  /** The words that the lesson teaches. */
  @observableRef accessor contexts: readonly CourseContext[] = [];
  /** Those to mark in its video: the whole unit's, where the course keeps its words in one place. */
  @observableRef accessor videoContexts: readonly CourseContext[] = [];
  @observableRef accessor currentQuestion: ShownQuestion | undefined;
  /** The question makes room for the next one. */
  @observable accessor shouldRunFadeOutAnimation = false;
  /** An answer is being judged. */
  @observable accessor isCheckingAnswer = false;
  /** Lies over the question until the learner has read it. */
  @observableRef accessor explanation: (AnswerExplanation & { onClose(): void }) | undefined;
  /** Questions to be spoken are left out. */
  @observable accessor isSkipSpeak = false;

  /** The grades of the last play, and how storing them goes. */
  @observableRef accessor gradeListState = new ObservableGradeListState(observable.map());
  @observable accessor saveState = ActivityState.INACTIVE;

  /** The graded terms by their ids, as they were before the play. */
  readonly vocabularyList = observable.map<string, SavedTerm>([], { deep: false });
  readonly aids = new ObservableQuestionAids();
  readonly gameStats = new ObservableCourseGameGameStats();
  readonly courseGameResult = new ObservableCourseGameResult();
  readonly observableCourseReview = new ObservableCourseReview();
  readonly observableLearningTimer = new ObservableLearningTimer();
  /** The countdown that tests have. */
  readonly gameState = {
    remainingTime: config.courseGame.timePerQuestion,
    timerCommandList: new ObservableCommandList(),
  };
  /** How many wrong answers end a test. */
  readonly heartTakeShortCut = config.multi.heart;

  constructor(readonly params: CourseGameParams) {
    super();
  }

  get isTakeShortCut(): boolean {
    return this.params.isShortCut === true;
  }
}

export type PlayerScreen = OpenScreen<CourseGameParams, ObservableCourseGameScreen>;
