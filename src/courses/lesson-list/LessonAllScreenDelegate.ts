import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { CourseUnitRecord } from "@/state/course/CourseData";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

/** Leads through the units of one course. */
export class LessonAllScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableLessonAllScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly progressDelegate: CourseGameProgressDelegate,
    private readonly courseStore: ObservableCourseStore,
    private readonly userStore: ObservableUserStore,
  ) {}

  /** Shows what the device holds at once. `onLoaded` is called when the units are there, or cannot be had. */
  readonly loadCourseDetail = (
    courseId: string | number,
    onLoaded: () => void = () => {},
    mode: "live" | "preview" = "live",
    mustLoadProgress = false,
  ): void => {
    const id = String(courseId);
    runInAction(() => {
      this.observableScreen.loading = true;
    });
    let isLoaded = false;
    const load = () => {
      this.takeCourse(id);
      if (isLoaded) return;
      isLoaded = true;
      if (mustLoadProgress) this.getProgressCourseById(id);
      onLoaded();
    };
    const data = this.courseStore.cachCourses.get(id);
    if (data) {
      this.eventBus.publish(createAction(ActionType.NEW_COURSE__LOAD_FROM_CACHE, { data }));
      load();
    }
    this.eventBus.pubsub(
      createAction(ActionType.NEW_COURSE__BY_ID_FETCH, { id: courseId, mode }),
      group(
        on(ActionType.NEW_COURSE__LOAD_FROM_FILE, load),
        once(ActionType.NEW_COURSE__BY_ID_FETCH_SUCCEEDED, load),
        once(ActionType.NEW_COURSE__BY_ID_FETCH_FAILED, load),
      ),
    );
  };

  /** The course store takes the answers, which the view observes. */
  readonly getProgressCourseById = (courseId: string, onDone: () => void = () => {}): void =>
    this.progressDelegate.getCourseProgress(courseId, this.userStore.existingCurrentUser.userId, {
      onSaving() {},
      onSaveSucceeded: onDone,
      onSaveFailed: onDone,
    });

  /** The units keep the numbers that they have in the whole course. */
  readonly setCourseDetailOffline = (
    course: ObservableNewCourse,
    units: readonly (CourseUnitRecord & { unitIndex: number })[],
  ): void =>
    runInAction(() => {
      const shown = units.map(
        ({ id: _id, unitIndex: index, ...unit }) => new ObservableUnitCourse({ ...unit, _id, index }),
      );
      Object.assign(this.observableScreen, { courseDetail: course, units: shown, loading: false });
    });

  /** Leaves the course for the catalogue. */
  readonly backMain = (): void => {
    this.eventBus.publish(createAction(ActionType.CANCEL__GET_COURSE_DETAIL));
    runInAction(() =>
      Object.assign(this.observableScreen, { courseDetail: undefined, units: [], loading: false }),
    );
  };

  readonly togglePreview = (isPreviewCourse: boolean): void =>
    runInAction(() => {
      this.observableScreen.isPreviewCourse = isPreviewCourse;
    });

  /** @param lessonId the lesson to open at once */
  readonly showLesson = (
    unitCourse: ObservableUnitCourse,
    lessonId?: string | number,
    indexFlashCard?: number,
  ): void => {
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    const { courseDetail } = this.observableScreen;
    const progress = this.courseStore.courseProgress.get(String(unitCourse._id));
    this.navigatorDelegate.push(ScreenName.LESSON_DETAIL_SCREEN, {
      name: unitCourse.title,
      lessonList: unitCourse.lessonList,
      courseId: courseDetail?._id,
      courseName: courseDetail?.title,
      course: courseDetail,
      unitId: unitCourse._id,
      unitCourse,
      unitIndex: unitCourse.index,
      lessonProgress: progress?.lessonProgress ?? {},
      item: unitCourse.lessonList.find(({ id }) => String(id) === String(lessonId)),
      indexFlashCard,
    });
  };

  private takeCourse(courseId: string): void {
    const { observableScreen, courseStore } = this;
    const { courseDetail, units } = courseStore;
    runInAction(() => {
      observableScreen.loading = false;
      if (String(courseDetail?._id) !== courseId) return;
      Object.assign(observableScreen, { courseDetail, units });
    });
  }
}
