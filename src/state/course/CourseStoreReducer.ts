import { ActionType } from "@/core/actions/ActionType";
import { StoreReducer } from "@/core/stores/StoreReducer";
import type { CourseLesson, ObservableUnitCourse } from "../content/ObservableUnitCourse";
import type { CourseData, SavedCourse } from "./CourseData";
import type { CourseProgressRecord } from "./CourseProgressRecord";
import type { ObservableCourseStore } from "./ObservableCourseStore";

interface ProgressAnswer {
  courseId: number | string;
  courseProgress: CourseProgressRecord;
}

export class CourseStoreReducer extends StoreReducer {
  constructor(private readonly courseStore: ObservableCourseStore) {
    super();
  }

  /** The service answers without a course when what is already shown is still right. */
  private readonly open = ({ data }: { data: Partial<CourseData> }) => {
    const { course, units } = data;
    if (course && units) this.courseStore.open({ course, units });
  };

  private readonly takeProgress = ({ courseId, courseProgress }: ProgressAnswer) =>
    this.courseStore.takeProgress(courseId, courseProgress);

  protected override readonly handlers = {
    [ActionType.NEW_COURSE__LOAD_FROM_CACHE]: this.open,
    [ActionType.NEW_COURSE__LOAD_FROM_FILE]: this.open,
    [ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED]: this.open,
    [ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_SAVE_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE_SUCCEEDED]: this.takeProgress,
    [ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH_SUCCEEDED]: (answer: {
      courseProgress?: Record<string, number>;
      sortedCourse?: { courseId: number | string }[];
    }) => {
      this.courseStore.userCourseProgress = answer.courseProgress ?? {};
      this.courseStore.allCourseProgress = answer.sortedCourse ?? [];
    },
    [ActionType.COURSE__SELECT_UNIT]: ({ unitCourse }: { unitCourse: ObservableUnitCourse }) => {
      this.courseStore.unitCourse = unitCourse;
    },
    [ActionType.COURSE__SELECT_LESSON]: ({ lessonCourse }: { lessonCourse: CourseLesson }) => {
      this.courseStore.lessonCourse = lessonCourse;
    },
    [ActionType.COURSE__SELECT_COURSE_SAVED]: ({ savedCourse }: { savedCourse: SavedCourse }) => {
      this.courseStore.savedCourse = savedCourse;
    },
    [ActionType.COURSE__CHANGE_PREVIEW_MODE]: ({ isPreviewMode }: { isPreviewMode: boolean }) => {
      this.courseStore.isPreviewCourse = isPreviewMode;
    },
  };
}
