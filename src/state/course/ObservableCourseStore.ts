import { computed, observable, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { convertToObservableNewCourse } from "../content/convertToObservableNewCourse";
import type { ObservableNewCourse } from "../content/ObservableNewCourse";
import { type CourseLesson, ObservableUnitCourse } from "../content/ObservableUnitCourse";
import type { CourseData, SavedCourse } from "./CourseData";
import type { CourseProgressRecord, FinishedShortCut, UnitProgress } from "./CourseProgressRecord";
import { ObservableCourseProgress } from "./ObservableCourseProgress";

const isUnit = (value: unknown): value is UnitProgress =>
  typeof value === "object" && value !== null && "lessonProgress" in value;

/** The open course, and what the learner has done of it and of others. */
export class ObservableCourseStore extends ObservableStore {
  @observableRef accessor courseDetail: ObservableNewCourse | undefined;
  @observableRef accessor units: readonly ObservableUnitCourse[] = [];
  /** The unit and the lesson that were opened last. */
  @observableRef accessor unitCourse: ObservableUnitCourse | undefined;
  @observableRef accessor lessonCourse: CourseLesson | undefined;
  /** By unit id. */
  @observableRef accessor courseProgress: ReadonlyMap<string, ObservableCourseProgress> = new Map();
  @observableRef accessor finishedShortCut: readonly FinishedShortCut[] = [];
  /** Seconds spent in the open course. */
  @observable accessor courseTime = 0;
  /** Counts the changes of the open course's progress. */
  @observable accessor refreshProgress = 0;

  /** The learner's courses in the order of the service. */
  @observableRef accessor allCourseProgress: readonly { courseId: number | string }[] = [];
  /** How many lessons the learner has finished, by course. */
  @observableRef accessor userCourseProgress: Readonly<Record<string, number>> = {};
  /** The ids of the courses whose final exam the learner has passed. */
  @observableRef accessor passedExams: readonly string[] = [];
  /** What was opened in this run, by course. */
  readonly cacheCourses = observable.map<string, CourseData>(undefined, { deep: false });
  readonly cacheCoursesProgress = observable.map<
    string,
    { id: string; courseProgress: CourseProgressRecord }
  >(undefined, { deep: false });
  @observableRef accessor savedCourse: SavedCourse | undefined;

  /** The learner holds the certificate of the open course. */
  @observable accessor hasCert = false;
  /** The ids of the review terms that the open course's lessons have, or will have. */
  @observableRef accessor reviewedCourseIds: readonly string[] = [];
  @observable accessor isPreviewCourse = false;
  /** The course tab asks for an opinion when it is next shown. */
  @observable accessor showFeedbackCourse = false;

  @computed get isPassFinalTest(): boolean {
    return this.finishedShortCut.some(({ isFinalExam }) => isFinalExam);
  }

  open(data: CourseData): void {
    const id = String(data.course.id);
    const isOther = String(this.courseDetail?._id) !== id;
    this.cacheCourses.set(id, data);
    this.courseDetail = convertToObservableNewCourse(data.course);
    this.units = data.units.map(
      ({ id: _id, created_at: dateCreated, updated_at: lastUpdated, ...unit }, index) =>
        new ObservableUnitCourse({ ...unit, _id, dateCreated, lastUpdated, index }),
    );
    if (!isOther) return;
    this.hasCert = false;
    this.showProgress(this.cacheCoursesProgress.get(id)?.courseProgress ?? {});
  }

  /** Answers may come when another course is open already. */
  takeProgress(courseId: number | string, courseProgress: CourseProgressRecord): void {
    const id = String(courseId);
    this.cacheCoursesProgress.set(id, { id, courseProgress });
    if (String(this.courseDetail?._id) === id) this.showProgress(courseProgress);
  }

  override reset(other: ObservableCourseStore): void {
    const { courseDetail, units, unitCourse, lessonCourse, courseProgress, finishedShortCut } = other;
    const { courseTime, allCourseProgress, userCourseProgress, passedExams, savedCourse, hasCert } = other;
    const { reviewedCourseIds, isPreviewCourse, showFeedbackCourse } = other;
    Object.assign(this, { courseDetail, units, unitCourse, lessonCourse, courseProgress, finishedShortCut });
    Object.assign(this, {
      courseTime,
      allCourseProgress,
      userCourseProgress,
      passedExams,
      savedCourse,
      hasCert,
    });
    Object.assign(this, { reviewedCourseIds, isPreviewCourse, showFeedbackCourse });
    this.cacheCoursesProgress.clear();
    this.cacheCourses.clear();
  }

  private showProgress(record: CourseProgressRecord): void {
    this.courseProgress = new Map(
      Object.entries(record).flatMap(([unitId, value]) =>
        isUnit(value) ? [[unitId, new ObservableCourseProgress(value)] as const] : [],
      ),
    );
    this.finishedShortCut = record.finishedShortCut ?? [];
    this.courseTime = record.courseTime ?? 0;
    this.refreshProgress += 1;
  }
}
