import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { InferableAction } from "@/core/actions/InferableAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { type CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { CourseUnitRecord } from "@/state/course/CourseData";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LessonDownloadDelegate } from "../downloads/LessonDownloadDelegate";
import { openCourseInformation } from "../info/openCourseInformation";
import { createTestParams } from "../player/createTestParams";
import type { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import type { CourseCountersDelegate } from "./CourseCountersDelegate";
import { findCurrentLesson, type LessonPosition, type StoredPosition } from "./findCurrentLesson";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

/** Leads through the units of one course. */
export class LessonAllScreenDelegate {
  /** Changes when another course is opened or this one left: answers to what was asked before come too late. */
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableLessonAllScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly progressDelegate: CourseGameProgressDelegate,
    private readonly stores: Pick<RootStores, "courseStore" | "userStore">,
    readonly counters: CourseCountersDelegate,
    readonly downloads: LessonDownloadDelegate,
  ) {}

  /**
   * Shows what the device holds at once. `onLoaded` is called when units and progress are there, or cannot be had.
   */
  readonly loadCourseDetail = (
    courseId: string | number,
    onLoaded: () => void = () => {},
    mode: "live" | "preview" = "live",
  ): void => {
    const id = String(courseId);
    const isProgressKnown = this.stores.courseStore.cachCoursesProgress.has(id);
    runInAction(() => Object.assign(this.observableScreen, { loading: true, isProgressKnown }));
    this.round += 1;
    const { round } = this;
    let isAsked = false;
    let isDone = false;
    const finish = () => {
      if (round !== this.round || isDone) return;
      isDone = true;
      this.setProgressKnown();
      onLoaded();
    };
    const load = () => {
      if (round !== this.round) return;
      this.takeCourse(id);
      if (!isAsked) this.getProgressCourseById(id, finish);
      isAsked = true;
    };
    const data = this.stores.courseStore.cachCourses.get(id);
    if (data) {
      this.eventBus.publish(createAction(ActionType.NEW_COURSE__LOAD_FROM_CACHE, { data }));
      load();
    }
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.NEW_COURSE__LOAD_FROM_FILE)) load();
    };
    this.eventBus
      .request(ActionType.NEW_COURSE__BY_ID_FETCH, { id: courseId, mode }, { onProgress })
      .then(load, load);
  };

  /** The course store takes the answers, which the view observes. */
  readonly getProgressCourseById = (courseId: string, onDone: () => void = () => {}): void =>
    this.progressDelegate.getCourseProgress(courseId, this.userId, {
      onSaving() {},
      onSaveSucceeded: onDone,
      onSaveFailed: onDone,
    });

  /** Run when the learner comes back from a lesson or a test. */
  readonly getProgressCourse = (): void => {
    const { courseDetail } = this.observableScreen;
    if (!courseDetail) return;
    void this.loadPosition();
    this.getProgressCourseById(String(courseDetail._id));
  };

  /** The units keep the numbers that they have in the whole course. */
  readonly setCourseDetailOffline = (
    course: ObservableNewCourse,
    units: readonly (CourseUnitRecord & { unitIndex: number })[],
  ): void => {
    runInAction(() => {
      const shown = units.map(
        ({ id: _id, unitIndex: index, ...unit }) => new ObservableUnitCourse({ ...unit, _id, index }),
      );
      Object.assign(this.observableScreen, { courseDetail: course, units: shown, loading: false });
    });
    // The device has a copy of the learner's progress.
    this.getProgressCourse();
  };

  /** Leaves the course for the catalogue. */
  readonly backMain = (): void => {
    this.round += 1;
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
    unit: ObservableUnitCourse,
    lessonId?: string | number,
    indexFlashCard?: number,
  ): void => {
    RemoteLogger.logEvent("kest_choose_unit", { from: "unitClick" });
    const lesson = unit.lessonList.find(({ id }) => String(id) === String(lessonId));
    this.openUnit(unit, lesson, indexFlashCard);
  };

  /** A finished unit is celebrated, and leads on to the next one or out of the course. */
  readonly nextUnit = (): void => this.navigatorDelegate.push(ScreenName.FINISH_UNIT_SCREEN);

  /** The unit and lesson to go on with, once that is known. */
  getCurrent(): LessonPosition | undefined {
    const { courseDetail, units, position, isProgressKnown } = this.observableScreen;
    if (!courseDetail || !isProgressKnown) return undefined;
    return findCurrentLesson(courseDetail, units, this.stores.courseStore.courseProgress, position);
  }

  readonly continueCourse = async (): Promise<void> => {
    await this.loadPosition();
    RemoteLogger.logEvent("kest_choose_unit", { from: "learnNow" });
    const current = this.getCurrent();
    if (current) this.openUnit(current.unit, current.lesson);
  };

  /** Starts the test that lets the learner skip a group, or the final exam. */
  readonly takeShortcut = (indexGroup: number, isFinalExam = false): void => {
    const { courseDetail, units } = this.observableScreen;
    if (!courseDetail) return;
    const test = createTestParams(courseDetail, units, indexGroup, isFinalExam, this.getProgressCourse);
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, test);
  };

  /** Opens a downloaded lesson. */
  readonly goToLesson = (
    lesson: CourseLesson,
    unitId: string | number,
    progress: Readonly<Record<string, LessonProgress>> = {},
  ): void => {
    const { courseDetail, units } = this.observableScreen;
    const unitCourse = units.find(({ _id }) => String(_id) === String(unitId));
    if (unitCourse) this.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse: lesson }));
    this.navigatorDelegate.push(ScreenName.LESSON_START_SCREEN, {
      name: lesson.name,
      unitDetail: lesson,
      lessonProgress: progress[lesson.id],
      onBack: this.getProgressCourse,
      courseId: courseDetail?._id ?? "",
      unitId,
      courseName: courseDetail?.title ?? "",
      unitName: unitCourse?.title ?? "",
      isReview: false,
      isOffline: true,
    });
  };

  readonly goToInfoCourse = (): void =>
    openCourseInformation(this.observableScreen.courseDetail, this.stores.userStore, this.navigatorDelegate);

  /** Opens a screen that reads the open course from the course store. */
  readonly openScreen = (name: PlainScreenName): void => this.navigatorDelegate.push(name);

  readonly findNextCourse = (): void => {
    const currentId = this.observableScreen.courseDetail?._id;
    this.navigatorDelegate.push(ScreenName.NEXT_COURSE_SCREEN, { currentId });
  };

  readonly showFeedbackCourse = (): void => this.dialogDelegate.showFeedbackCourse();

  private openUnit(unitCourse: ObservableUnitCourse, item?: CourseLesson, indexFlashCard?: number): void {
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    const { courseDetail } = this.observableScreen;
    const progress = this.stores.courseStore.courseProgress.get(String(unitCourse._id));
    this.navigatorDelegate.push(ScreenName.LESSON_DETAIL_SCREEN, {
      name: unitCourse.title,
      lessonList: [...unitCourse.lessonList],
      courseId: courseDetail?._id ?? "",
      courseName: courseDetail?.title ?? "",
      course: courseDetail,
      unitId: unitCourse._id,
      unitCourse,
      unitIndex: unitCourse.index,
      lessonProgress: progress?.lessonProgress ?? {},
      onBack: this.getProgressCourse,
      nextUnit: this.nextUnit,
      item,
      indexFlashCard,
    });
  }

  private setProgressKnown(): void {
    runInAction(() => {
      this.observableScreen.isProgressKnown = true;
    });
  }

  private takeCourse(courseId: string): void {
    const { observableScreen } = this;
    const { courseDetail, units } = this.stores.courseStore;
    runInAction(() => {
      observableScreen.loading = false;
      if (String(courseDetail?._id) !== courseId) return;
      Object.assign(observableScreen, { courseDetail, units });
    });
    void this.loadPosition();
  }

  /** Without it, progress tells where to go on. */
  private async loadPosition(): Promise<void> {
    const key = `${KeyStorage.PLAYING_COURSE}_${this.userId}`;
    const positions = await KeyValueStorage.getObject<Record<string, StoredPosition>>(key).catch(
      () => undefined,
    );
    runInAction(() => {
      const { courseDetail } = this.observableScreen;
      this.observableScreen.position = courseDetail && positions?.[courseDetail._id];
    });
  }

  private get userId(): string {
    return this.stores.userStore.existingCurrentUser.userId;
  }
}
