import { type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { LearningType } from "@/core/enums/LearningType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { DueAndNew } from "@/state/terms/ObservableCategory";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";
import { ObservableReviewGradeBarState } from "../card/ReviewGradeBarDelegate";

/** What a start screen hands its lesson. */
export interface ReviewLessonParams {
  /** In the order in which they are asked; at least one. */
  vocabularyList: readonly GameTerm[];
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** Just for fun: no level moves. */
  isPlayNotPoint: boolean;
  /** Opens the next lesson. A priority takes the place of the learner's setting. */
  startLesson(priority?: ReviewPriority): void;
  /** Closes the start screen below: who has finished goes back to where the review was opened. */
  closeStart(): void;
}

/** The screen of a review lesson, from the first card to the result. */
export class ObservableReviewLesson extends ObservableScreen {
  /** By id, as they were before the lesson: grades are counted from there, however often they change. */
  readonly vocabularyList: ObservableMap<string, SavedTerm>;
  readonly gradeListState = new ObservableGradeListState(observable.map());
  readonly reviewGradeBarState = new ObservableReviewGradeBarState();
  readonly saveState = observable.box(ActivityState.INACTIVE);
  readonly speakState = observable.box(ActivityState.INACTIVE);
  readonly shouldShowResult = observable.box(false);
  readonly shouldShowAdOrGoogleConsentForm = observable.box(false);
  readonly observableLearningTimer: ObservableLearningTimer;
  readonly selectedCategoryNames: readonly string[] | undefined;
  readonly isPlayNotPoint: boolean;
  @observable accessor score = 0;
  /** What is left to review; undefined until it has been counted. */
  @observableRef accessor counts: DueAndNew | undefined;

  constructor(
    { vocabularyList, selectedCategoryNames, isPlayNotPoint }: ReviewLessonParams,
    learningType: LearningType,
  ) {
    super();
    this.vocabularyList = observable.map<string, SavedTerm>(
      vocabularyList.map((term) => [term.vocabularyId, term]),
      { deep: false },
    );
    this.selectedCategoryNames = selectedCategoryNames;
    this.isPlayNotPoint = isPlayNotPoint;
    this.observableLearningTimer = new ObservableLearningTimer({ learningType });
  }
}
