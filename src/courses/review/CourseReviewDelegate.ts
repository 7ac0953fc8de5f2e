import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { Grade } from "@/core/enums/Grade";
import { SyncTask } from "@/core/enums/SyncTask";
import type { EventBus } from "@/core/events/EventBus";
import { makeCourseReviewId, makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { convertPointCourseToStatus } from "./convertPointCourseToStatus";
import type { ObservableCourseReview } from "./ObservableCourseReview";

interface GetCallbacks<Answer extends unknown[]> {
  onGetting(): void;
  onSuccess(...answer: Answer): void;
  onFail?(failure?: Failure): void;
}

interface FetchCallbacks<Answer> {
  onFetching(): void;
  onFetchSucceeded(answer: Answer): void;
  onFetchFailed(failure: Failure): void;
}

interface GradeCallbacks {
  onSaving(): void;
  onSaveSucceeded?(): void;
  onSaveFailed(failure: Failure): void;
}

/** Brings finished lessons back for review, as the word book does with its terms. */
export class CourseReviewDelegate {
  private readonly settingsDelegate: SpacedRepetitionSettingsDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: ObservableSetStore,
    private readonly state: ObservableCourseReview,
    private readonly userStore: ObservableUserStore,
  ) {
    this.settingsDelegate = new SpacedRepetitionSettingsDelegate(eventBus, setStore);
  }

  readonly loadCourseReviewById = (
    courseId: string,
    unitId: string,
    lessonId: string,
    { onGetting, onSuccess, onFail }: GetCallbacks<[]>,
  ): void => {
    const { state } = this;
    runInAction(() => Object.assign(state, { courseId, unitId, lessonId }));
    const { initialInterval, selectedCategoryNames } = this.getChoice(courseId);
    this.eventBus
      .request(
        ActionType.COURSE__REVIEW_GET_BY_ID,
        { courseId, lessonId, unitId, initialInterval, selectedCategoryNames },
        { onProgress: onGetting },
      )
      .then(
        ({ vocabulary, overDue }) => {
          runInAction(() => {
            this.takeTerm(vocabulary);
            state.overDue = overDue;
          });
          onSuccess();
        },
        (caught) => onFail?.(toFailure(caught)),
      );
  };

  /** Grades the lesson in hand by its final point, 0 to 100. */
  readonly setGrade = (point: number, callbacks: GradeCallbacks): void => {
    const { courseReview, courseId, unitId, lessonId } = this.state;
    const grade = convertPointCourseToStatus(point);
    if (courseReview) {
      this.saveGrade(grade, callbacks);
      return;
    }
    if (!courseId || !unitId || !lessonId) return;
    this.eventBus
      .request(
        ActionType.COURSE__REVIEW_ADD_BY_ID,
        { courseId, unitId, lessonId, grade },
        { onProgress: callbacks.onSaving },
      )
      .then(
        ({ vocabulary, gradeResult }) => {
          this.upload(SyncTask.UPLOAD_SETS);
          runInAction(() => this.takeTerm(vocabulary));
          this.saveGrade(gradeResult, callbacks);
        },
        (caught) => callbacks.onSaveFailed(toFailure(caught)),
      );
  };

  /** Only this lesson's grade is sent: those given before have had their effect. */
  readonly saveGrade = (grade: Grade, callbacks: GradeCallbacks): void => {
    const { courseReview, gradeListState } = this.state;
    if (!courseReview) {
      const error = new Error("No course review");
      callbacks.onSaveFailed({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR, error });
      return;
    }
    const { vocabularyId } = courseReview;
    runInAction(() => gradeListState.gradeList.set(vocabularyId, grade));
    const result = {
      setId: this.setId,
      vocabularyList: new Map([[vocabularyId, courseReview]]),
      gradeList: new Map([[vocabularyId, grade]]),
      autoArchiveSettings: this.userStore.settings.globalAutoArchive,
      recordLessonResult: true,
    };
    this.eventBus
      .request(ActionType.SPACED_REPETITION__SAVE_RESULT, result, { onProgress: callbacks.onSaving })
      .then(
        () => {
          this.upload(SyncTask.UPLOAD_VOCABULARY);
          callbacks.onSaveSucceeded?.();
        },
        (caught) => callbacks.onSaveFailed(toFailure(caught)),
      );
  };

  /** Finds the due lesson, other than the one in hand, that the learner knows least. */
  readonly loadNextCourseReview = (
    { onGetting, onSuccess, onFail }: GetCallbacks<[next?: ObservableVocabulary]>,
    ids?: readonly string[],
  ): void => {
    const { courseId, courseReview } = this.state;
    if (!courseId || !courseReview) {
      onFail?.();
      return;
    }
    const choice = { ...this.getChoice(courseId), exceptId: courseReview.vocabularyId, ids };
    this.eventBus
      .request(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT, choice, { onProgress: onGetting })
      .then(
        ({ vocabulary }) => onSuccess(vocabulary && new ObservableVocabulary(vocabulary)),
        (caught) => {
          this.setTotal(0);
          onFail?.(toFailure(caught));
        },
      );
  };

  /** @param vocabularyArr counts only these review terms */
  readonly loadDueLessonTotal = (
    courseId: string,
    callbacks: FetchCallbacks<number>,
    vocabularyArr: readonly string[] = [],
  ): void => {
    this.clearDueLessons();
    const choice = { ...this.getChoice(courseId), vocabularyArr };
    this.eventBus
      .request(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL, choice, {
        onProgress: callbacks.onFetching,
      })
      .then(
        ({ dueCount }) =>
          runInAction(() => {
            callbacks.onFetchSucceeded(dueCount);
            this.setTotal(dueCount);
          }),
        (caught) => {
          this.setTotal(0);
          callbacks.onFetchFailed(toFailure(caught));
        },
      );
  };

  /** Lists the lessons of the course that are due. */
  readonly loadDueLesson = (courseId: string, callbacks: FetchCallbacks<readonly SavedTerm[]>): void => {
    this.clearDueLessons();
    const { reviewPriority, limit } = this.settingsDelegate.getCurrentSettings();
    const choice = { ...this.getChoice(courseId), reviewPriority, limit };
    this.eventBus
      .request(ActionType.SPACED_REPETITION__FETCH_VOCABULARY, choice, { onProgress: callbacks.onFetching })
      .then(
        ({ vocabularyList }) => {
          const terms = vocabularyList.map((term) => new ObservableVocabulary(term));
          runInAction(() => {
            callbacks.onFetchSucceeded(vocabularyList);
            this.state.reviewVocabularyList.replace(terms.map((term) => [term.vocabularyId, term]));
          });
        },
        (caught) => {
          const failure = toFailure(caught);
          // So the scheduler says that nothing is due.
          if (failure.errorCode === ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY)
            callbacks.onFetchSucceeded([]);
          else callbacks.onFetchFailed(failure);
        },
      );
  };

  /** How many lessons of the course have reached that level of review. */
  readonly getLessonLevelByTotal = async (courseId: string, level: number): Promise<number> => {
    const { setId, selectedCategoryNames } = this.getChoice(courseId);
    const { total } = await this.eventBus.request(
      ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL,
      {
        setId,
        level,
        selectedCategoryNames,
      },
    );
    return total;
  };

  /** The review terms of a course lie in one set for all courses, under a category of its own. */
  private getChoice(courseId: string) {
    const initialInterval =
      this.setStore.currentSet?.spacedRepetitionInitialInterval ||
      config.spacedRepetition.defaultInitialInterval;
    return { setId: this.setId, initialInterval, selectedCategoryNames: [makeCourseReviewId(courseId)] };
  }

  private get setId(): string {
    return makeSetCourseReview(this.userStore.existingCurrentUser.userId);
  }

  private takeTerm(term: SavedTerm | null): void {
    const { state } = this;
    state.courseReview = term && new ObservableVocabulary(term);
    if (state.courseReview) state.vocabularyList.set(state.courseReview.vocabularyId, state.courseReview);
  }

  private clearDueLessons(): void {
    runInAction(() => this.state.reviewVocabularyList.clear());
  }

  private setTotal(count: number): void {
    runInAction(() => {
      this.state.totalDueLesson = count;
    });
  }

  private upload(syncTask: SyncTask): void {
    this.eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
  }
}
