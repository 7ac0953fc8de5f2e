/*
 * Carries course actions into the course store. Content from the cache, a file or the service
 * takes one path, and progress that was fetched or saved takes another; both end in store methods
 * that decide what is shown. The remaining handlers assign payload values straight to store
 * fields.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { CourseLesson, ObservableUnitCourse } from "../content/ObservableUnitCourse";
import type { CourseData, SavedCourse } from "./CourseData";
import type { ObservableCourseStore } from "./ObservableCourseStore";

/**
 * Merges these payload types into the shared interface, so that the handlers below are typed by
 * their action.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.NEW_COURSE__LOAD_FROM_CACHE]: { data: CourseData };
    [ActionType.COURSE__SELECT_UNIT]: { unitCourse: ObservableUnitCourse };
    [ActionType.COURSE__SELECT_LESSON]: { lessonCourse: CourseLesson };
    [ActionType.COURSE__SELECT_COURSE_SAVED]: { savedCourse: SavedCourse };
    [ActionType.COURSE__CHANGE_PREVIEW_MODE]: { isPreviewMode: boolean };
  }
}

export class CourseStoreReducer extends StoreReducer {
  constructor(private readonly courseStore: ObservableCourseStore) {
    super();
  }

  /** The service answers without a course when what is already shown is still right. */
  private readonly open = ({ data }: PayloadOf<ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED>) => {
    // An answer with an `error` key leaves the open course as it is.
    if ("error" in data) return;
    const { course, units } = data;
    // Both parts are needed, since the store reads the course's id and maps over the units.
    // Opening the course that is open already replaces its content but keeps the progress shown.
    if (course && units) this.courseStore.open({ course, units });
  };

  /**
   * The store caches progress under its course id and shows it only for the open course: with
   * course 3 open, an answer for course 4 is just cached.
   */
  private readonly takeProgress = ({
    courseId,
    courseProgress,
  }: PayloadOf<ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED>) =>
    this.courseStore.takeProgress(courseId, courseProgress);

  /**
   * Must stay below `open` and `takeProgress`: fields are initialised in order, and this map reads
   * both while it is built.
   */
  protected override readonly handlers: Handlers = {
    [ActionType.NEW_COURSE__LOAD_FROM_CACHE]: this.open,
    [ActionType.NEW_COURSE__LOAD_FROM_FILE]: this.open,
    [ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED]: this.open,
    [ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_SAVE_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE_SUCCEEDED]: this.takeProgress,
    // Missing parts become empty, so that values from an earlier answer don't remain.
    [ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH_SUCCEEDED]: (answer) => {
      this.courseStore.userCourseProgress = answer.courseProgress ?? {};
      this.courseStore.passedExams = answer.passedExams ?? [];
      this.courseStore.allCourseProgress = answer.sortedCourse ?? [];
    },
    [ActionType.COURSE__SELECT_UNIT]: ({ unitCourse }) => {
      this.courseStore.unitCourse = unitCourse;
    },
    [ActionType.COURSE__SELECT_LESSON]: ({ lessonCourse }) => {
      this.courseStore.lessonCourse = lessonCourse;
    },
    [ActionType.COURSE__SELECT_COURSE_SAVED]: ({ savedCourse }) => {
      this.courseStore.savedCourse = savedCourse;
    },
    [ActionType.COURSE__CHANGE_PREVIEW_MODE]: ({ isPreviewMode }) => {
      this.courseStore.isPreviewCourse = isPreviewMode;
    },
  };
}
