import { computed, observable, observableRef } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";

/** The review of the lesson in hand, and the lessons of the course that are due. */
export class ObservableCourseReview {
  @observable accessor courseId = "";
  @observable accessor unitId = "";
  @observable accessor lessonId = "";
  /** The term that stands for the lesson in the word book. */
  @observableRef accessor courseReview: ObservableVocabulary | null = null;
  /** The lesson was reviewed, and need not be yet: playing it brings neither points nor a grade. */
  @observable accessor overDue = false;
  /** How many lessons of the course are due. */
  @observable accessor totalDueLesson = 0;
  readonly reviewVocabularyList = observable.map<string, ObservableVocabulary>(undefined, { deep: false });
  /** Every review term that was looked up here. */
  readonly vocabularyList = observable.map<string, ObservableVocabulary>(undefined, { deep: false });
  readonly gradeListState = new ObservableGradeListState(observable.map<string, Grade>());

  @computed get reviewVocabularyListArray(): readonly ObservableVocabulary[] {
    return [...this.reviewVocabularyList.values()];
  }
}
