import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { Grade } from "@/core/enums/Grade";
import { SyncTask } from "@/core/enums/SyncTask";
import { makeCourseReviewId, makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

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

/** The grade of a course lesson, from its final point: 0 to 100. */
const convertPointCourseToStatus = (point: number): Grade => convertPointToStatus(point, 100);

type Id = string | number;

/** Brings finished lessons back for review, as the word book does with its terms. */
export class CourseReviewDelegate {
  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">,
    private readonly state: ObservableCourseReview,
  ) {}

  /** Takes a lesson in hand, and finds out whether playing it counts now. */
  readonly loadCourseReviewById = async (course: Id, unit: Id, lesson: Id): Promise<void> => {
    const ids = { courseId: String(course), unitId: String(unit), lessonId: String(lesson) };
    runInAction(() => Object.assign(this.state, ids));
    const { initialInterval, selectedCategoryNames } = this.getChoice(ids.courseId);
    const request = { ...ids, initialInterval, selectedCategoryNames };
    const { vocabulary, overDue } = await this.screen.eventBus.request(
      ActionType.COURSE__REVIEW_GET_BY_ID,
      request,
    );
    runInAction(() => {
      this.takeTerm(vocabulary);
      this.state.overDue = overDue;
    });
  };

  /** Grades the lesson in hand by its final point, 0 to 100. */
  readonly setGrade = async (point: number): Promise<void> => {
    const { courseReview, courseId, unitId, lessonId } = this.state;
    const grade = convertPointCourseToStatus(point);
    if (courseReview) return this.saveGrade(grade);
    if (!courseId || !unitId || !lessonId) return;
    const { vocabulary, gradeResult } = await this.screen.eventBus.request(
      ActionType.COURSE__REVIEW_ADD_BY_ID,
      { courseId, unitId, lessonId, grade },
    );
    this.upload(SyncTask.UPLOAD_SETS);
    runInAction(() => this.takeTerm(vocabulary));
    await this.saveGrade(gradeResult);
  };

  /** Only this lesson's grade is sent: those given before have had their effect. */
  readonly saveGrade = async (grade: Grade): Promise<void> => {
    const { courseReview, gradeListState } = this.state;
    if (!courseReview) throw new Error("No course review");
    const { vocabularyId } = courseReview;
    runInAction(() => gradeListState.gradeList.set(vocabularyId, grade));
    const result = {
      setId: this.setId,
      vocabularyList: new Map([[vocabularyId, courseReview]]),
      gradeList: new Map([[vocabularyId, grade]]),
      autoArchiveSettings: this.screen.rootStore.userStore.settings.globalAutoArchive,
      recordLessonResult: true,
    };
    await this.screen.eventBus.request(ActionType.SPACED_REPETITION__SAVE_RESULT, result);
    this.upload(SyncTask.UPLOAD_VOCABULARY);
  };

  /** Finds the due lesson, other than the one in hand, that the learner knows least. */
  readonly loadNextCourseReview = async (
    ids?: readonly string[],
  ): Promise<ObservableVocabulary | undefined> => {
    const { courseId, courseReview } = this.state;
    if (!courseId || !courseReview) return undefined;
    const choice = { ...this.getChoice(courseId), exceptId: courseReview.vocabularyId, ids };
    try {
      const { vocabulary } = await this.screen.eventBus.request(
        ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT,
        choice,
      );
      return vocabulary && new ObservableVocabulary(vocabulary);
    } catch {
      this.setTotal(0);
      return undefined;
    }
  };

  /** @param vocabularyArr counts only these review terms */
  readonly loadDueLessonTotal = async (
    courseId: string,
    vocabularyArr: readonly string[] = [],
  ): Promise<number> => {
    this.clearDueLessons();
    const choice = { ...this.getChoice(courseId), vocabularyArr };
    try {
      const { dueCount } = await this.screen.eventBus.request(
        ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL,
        choice,
      );
      this.setTotal(dueCount);
      return dueCount;
    } catch (caught) {
      this.setTotal(0);
      throw caught;
    }
  };

  /** Lists the lessons of the course that are due. */
  readonly loadDueLesson = async (courseId: string): Promise<void> => {
    this.clearDueLessons();
    const { eventBus, rootStore } = this.screen;
    const settings = new SpacedRepetitionSettingsDelegate(eventBus, rootStore.setStore).getCurrentSettings();
    const { reviewPriority, limit } = settings;
    const choice = { ...this.getChoice(courseId), reviewPriority, limit };
    const { vocabularyList } = await eventBus
      .request(ActionType.SPACED_REPETITION__FETCH_VOCABULARY, choice)
      .catch((caught) => {
        // So the scheduler says that nothing is due.
        const isNone = toFailure(caught).errorCode === ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY;
        if (isNone) return { vocabularyList: [] };
        throw caught;
      });
    const terms = vocabularyList.map((term) => new ObservableVocabulary(term));
    runInAction(() =>
      this.state.reviewVocabularyList.replace(terms.map((term) => [term.vocabularyId, term])),
    );
  };

  /** How many lessons of the course have reached that level of review. */
  readonly getLessonLevelByTotal = async (courseId: string, level: number): Promise<number> => {
    const { setId, selectedCategoryNames } = this.getChoice(courseId);
    const { total } = await this.screen.eventBus.request(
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
      this.screen.rootStore.setStore.currentSet?.spacedRepetitionInitialInterval ||
      config.spacedRepetition.defaultInitialInterval;
    return { setId: this.setId, initialInterval, selectedCategoryNames: [makeCourseReviewId(courseId)] };
  }

  private get setId(): string {
    return makeSetCourseReview(this.screen.rootStore.userStore.existingCurrentUser.userId);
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
    this.screen.eventBus.publish(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask }));
  }
}
