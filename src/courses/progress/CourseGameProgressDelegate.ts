import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { CourseProgressRecord, LessonProgress } from "@/state/course/CourseProgressRecord";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { LearnerSummary } from "../service/CourseProgressApi";
import type { PassedShortCut } from "./addShortCut";

interface CourseProgressAnswer {
  courseProgress: CourseProgressRecord;
  courseId: string | number;
}

export interface ProgressCallbacks<Answer = CourseProgressAnswer> {
  onSaving(): void;
  onSaveSucceeded(answer: Answer): void;
  onSaveFailed(failure: Failure): void;
}

type CourseId = string | number;

/** How screens read and save what the learner has done of courses. */
export class CourseGameProgressDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly getCourseProgressByUserId = (
    userId: string,
    callbacks: ProgressCallbacks<LearnerSummary>,
  ): void => {
    this.eventBus.pubsub(
      createAction(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH, { userId }),
      group(
        on(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCHING, callbacks.onSaving),
        once(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH_SUCCEEDED, callbacks.onSaveSucceeded),
        once(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH_FAILED, callbacks.onSaveFailed),
      ),
    );
  };

  /** Succeeds twice when the device has a copy: with that copy, then with the answer that counts. */
  readonly getCourseProgress = (courseId: CourseId, userId: string, callbacks: ProgressCallbacks): void => {
    this.eventBus.pubsub(
      createAction(ActionType.COURSE_GAME__PROGRESS_FETCH, { courseId, userId }),
      group(
        on(ActionType.COURSE_GAME__PROGRESS_FETCHING, callbacks.onSaving),
        on(ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED, callbacks.onSaveSucceeded),
        once(ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED, callbacks.onSaveSucceeded),
        once(ActionType.COURSE_GAME__PROGRESS_FETCH_FAILED, callbacks.onSaveFailed),
      ),
    );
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
    this.eventBus.pubsub(
      createAction(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE, payload),
      group(
        on(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVING, callbacks.onSaving),
        once(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE_SUCCEEDED, callbacks.onSaveSucceeded),
        once(ActionType.COURSE_GAME__PROGRESS_MULTIPLE_FETCH_FAILED, callbacks.onSaveFailed),
      ),
    );
  };

  /**
   * @param array the lesson's questions in the order in which they were played
   * @param index how many of them are passed
   * @param percent the final score, and 0 for a lesson that was left before its end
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
  ): void => {
    const result = { array, index, processIndex, lessonId, unitId, point, isFinish, percent, totalLesson };
    this.eventBus.pubsub(
      createAction(ActionType.COURSE_GAME__PROGRESS_SAVE, { ...result, courseId, userId, courseProgress }),
      group(
        on(ActionType.COURSE_GAME__PROGRESS_SAVING, callbacks.onSaving),
        once(ActionType.COURSE_GAME__PROGRESS_SAVE_SUCCEEDED, callbacks.onSaveSucceeded),
        once(ActionType.COURSE_GAME__PROGRESS_SAVE_FAILED, callbacks.onSaveFailed),
      ),
    );
  };
}
