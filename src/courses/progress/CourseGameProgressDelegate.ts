import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { CourseProgressRecord, LessonProgress } from "@/state/course/CourseProgressRecord";
import type { LearnerSummary } from "../service/CourseProgressApi";
import type { PassedShortCut } from "./addShortCut";
import type { CourseProgressAnswer } from "./NewCourseSaga";

export interface ProgressCallbacks<Answer = CourseProgressAnswer> {
  onSaving(): void;
  onSaveSucceeded(answer: Answer): void;
  onSaveFailed(failure: Failure): void;
}

type CourseId = string | number;

/** How screens read and save what the learner has done of courses. */
export class CourseGameProgressDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly fetchCourseProgressByUserId = (
    userId: string,
    callbacks: ProgressCallbacks<LearnerSummary>,
  ): void => {
    this.eventBus
      .request(
        ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH,
        { userId },
        { onProgress: callbacks.onSaving },
      )
      .then(callbacks.onSaveSucceeded, (caught) => callbacks.onSaveFailed(toFailure(caught)));
  };

  /** Succeeds twice when the device has a copy: with that copy, then with the answer that counts. */
  readonly fetchCourseProgress = (courseId: CourseId, userId: string, callbacks: ProgressCallbacks): void => {
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED))
        callbacks.onSaveSucceeded(notice.payload);
      else callbacks.onSaving();
    };
    this.eventBus
      .request(ActionType.COURSE_GAME__PROGRESS_FETCH, { courseId, userId }, { onProgress })
      .then(callbacks.onSaveSucceeded, (caught) => callbacks.onSaveFailed(toFailure(caught)));
  };

  /** @param array the units that the passed test lets the learner skip */
  readonly saveCourseProgressMultiple = (
    array: PassedShortCut["array"],
    courseId: CourseId,
    userId: string,
    courseProgress: CourseProgressRecord,
    indexGroup: number,
    isFinalExam: boolean,
    callbacks: ProgressCallbacks,
    totalLesson: number,
  ): void => {
    const passed = { array, indexGroup, isFinalExam, totalLesson };
    const payload = { ...passed, courseId, userId, courseProgress };
    this.eventBus
      .request(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE, payload, {
        onProgress: callbacks.onSaving,
        failed: ActionType.COURSE_GAME__PROGRESS_MULTIPLE_FETCH_FAILED,
      })
      .then(callbacks.onSaveSucceeded, (caught) => callbacks.onSaveFailed(toFailure(caught)));
  };

  /**
   * @param array the lesson's questions in the order in which they were played
   * @param index how many of them are passed
   * @param percent the final score, and 0 for a lesson that was left before its end
   * @param rest what else the lesson needs to go on as if it had not been left
   */
  readonly saveCourseProgress = (
    array: LessonProgress["questionArray"],
    index: number,
    processIndex: number,
    lessonId: string | number,
    courseId: CourseId,
    unitId: string | number,
    point: number,
    isFinish: boolean,
    percent: number,
    userId: string,
    courseProgress: CourseProgressRecord,
    callbacks: ProgressCallbacks,
    totalLesson: number,
    rest: Pick<LessonProgress, "bonus" | "openQuestion" | "grades"> = {},
  ): void => {
    const place = { array, index, processIndex, lessonId, unitId, isFinish, totalLesson };
    const result = { ...place, point, percent, ...rest };
    const payload = { ...result, courseId, userId, courseProgress };
    this.eventBus
      .request(ActionType.COURSE_GAME__PROGRESS_SAVE, payload, { onProgress: callbacks.onSaving })
      .then(callbacks.onSaveSucceeded, (caught) => callbacks.onSaveFailed(toFailure(caught)));
  };
}
