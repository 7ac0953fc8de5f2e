import { observable, observableRef } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { LearningType } from "@/core/enums/LearningType";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CourseContext } from "../records/CourseContext";
import { ObservableCourseReview } from "../review/ObservableCourseReview";
import type { AnswerExplanation } from "./AnswerExplanation";
import type { CourseGameParams } from "./CourseGameParams";
import type { ObservableCourseGameQuestions } from "./list/ObservableCourseGameQuestions";
import { ObservableCourseGameGameStats } from "./ObservableCourseGameGameStats";
import { ObservableCourseGameResult } from "./ObservableCourseGameResult";
import { ObservableQuestionAids } from "./views/ObservableQuestionAids";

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
  readonly courseGameResult = new ObservableCourseGameResult(config.quiz.gradeScale);
  readonly observableCourseReview = new ObservableCourseReview();
  readonly observableLearningTimer = new ObservableLearningTimer(0, 0, LearningType.INPUT);
  /** The countdown that tests have. */
  readonly gameState = {
    remainingTime: config.courseGame.timePerQuestion,
    timerCommandList: new ObservableCommandList(),
  };
  /** How many wrong answers end a test. */
  readonly heartTakeShortCut = config.multi.heart;

  constructor(
    readonly params: CourseGameParams,
  ) {
    super();
  }

  get isTakeShortCut(): boolean {
    return this.params.isShortCut === true;
  }
}
