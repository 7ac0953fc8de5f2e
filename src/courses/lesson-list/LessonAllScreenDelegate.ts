import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { InferableAction } from "@/core/actions/InferableAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { type CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { CourseUnit } from "@/state/course/CourseData";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import type { LessonDownloadDelegate } from "../downloads/LessonDownloadDelegate";
import { openCourseInformation } from "../info/openCourseInformation";
import { createLessonDetailParams } from "../lesson-detail/createLessonDetailParams";
import { createTestParams } from "../player/createTestParams";
import { playingCourse } from "../progress/playingCourse";
import { CourseCountersDelegate } from "./CourseCountersDelegate";
import { findCurrentLesson, type LessonPosition } from "./findCurrentLesson";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";
import { pathMessage } from "./pathMessage";
import { readCurrentCourse, readCurrentCourseProgress } from "./readCurrentCourse";

/** "left": another course was opened meanwhile, or this one closed. */
export type LoadOutcome = "shown" | "failed" | "left";

interface LoadOptions {
  /** Called once, when units and progress are there or never will be. */
  onLoaded?(outcome: LoadOutcome): void;
  /** The path waits for the learner's progress: without it, it would tell something untrue. */
  mustLoadProgress?: boolean;
}

/** The path waits no longer for the learner's progress: a silent service must not keep the lessons from them. */
const PATIENCE = 5000;

/** Leads through the units of one course. */
export class LessonAllScreenDelegate {
  /** Changes when another course is opened or this one left: answers to what was asked before come too late. */
  private round = 0;
  readonly counters: CourseCountersDelegate;
  readonly downloads: LessonDownloadDelegate;

  /** @param observableScreen the open course, which may be a part of what the screen shows */
  constructor(
    private readonly screen: ScreenTools,
    private readonly observableScreen: ObservableLessonAllScreen,
  ) {
    this.counters = new CourseCountersDelegate(screen, observableScreen);
    this.downloads = createLessonDownloadDelegate(screen);
  }

  /** Shows what the device holds before the service has answered. */
  readonly loadCourseDetail = (
    courseId: string | number,
    { onLoaded, mustLoadProgress = true }: LoadOptions = {},
  ): void => {
    const id = String(courseId);
    const mode = this.observableScreen.isPreviewCourse ? "preview" : "live";
    const { courseDetail, units } = this.observableScreen;
    const isShown = String(courseDetail?._id) === id && units.length > 0;
    runInAction(() => {
      this.observableScreen.loading = true;
      // A path that is in view stays there.
      if (!isShown) this.observableScreen.isProgressKnown = false;
    });
    this.round += 1;
    const { round } = this;
    let isAsked = false;
    let isDone = false;
    const { courseStore, userStore } = this.screen.rootStore;
    let patience: ReturnType<typeof setTimeout> | undefined;
    const finish = () => {
      if (isDone) return;
      isDone = true;
      clearTimeout(patience);
      if (round !== this.round) return onLoaded?.("left");
      this.setProgressKnown();
      onLoaded?.(String(courseStore.courseDetail?._id) === id ? "shown" : "failed");
    };
    const load = () => {
      if (round !== this.round) return finish();
      const taking = this.takeCourse(id);
      const finishTaken = () => void taking.then(finish);
      if (isAsked) return;
      isAsked = true;
      // The path needs the progress in any case; without `mustLoadProgress` nobody waits for it.
      this.fetchProgressCourseById(id, finishTaken);
      patience = setTimeout(finishTaken, PATIENCE);
      if (!mustLoadProgress) finishTaken();
    };
    const data = courseStore.cacheCourses.get(id) ?? readCurrentCourse(userStore.existingCurrentUser, id);
    if (data) {
      this.screen.eventBus.publish(createAction(ActionType.NEW_COURSE__LOAD_FROM_CACHE, { data }));
      load();
    }
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.NEW_COURSE__LOAD_FROM_FILE)) load();
    };
    this.screen.eventBus
      .request(ActionType.NEW_COURSE__BY_ID_FETCH, { id: courseId, mode }, { onProgress })
      .then(load, load);
  };

  /** The course store takes the answers, which the view observes. */
  readonly fetchProgressCourseById = (courseId: string, onDone: () => void = () => {}): void => {
    const { courseStore, userStore } = this.screen.rootStore;
    const stored =
      !courseStore.cacheCoursesProgress.has(courseId) &&
      readCurrentCourseProgress(userStore.existingCurrentUser, courseId);
    if (stored) runInAction(() => courseStore.takeProgress(courseId, stored));
    // The device's copy comes first, where it has one.
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED)) onDone();
    };
    const request = { courseId, userId: this.userId };
    this.screen.eventBus
      .request(ActionType.COURSE_GAME__PROGRESS_FETCH, request, { onProgress })
      .then(onDone, onDone);
  };

  /** Loads the open course anew, with what the service knows of it by now. */
  readonly reload = (): void => {
    const { courseDetail } = this.observableScreen;
    if (courseDetail) this.loadCourseDetail(courseDetail._id);
  };

  /** Meanwhile the learner may have gone on through several units, or into another course. */
  readonly onAppear = (): void => {
    const { courseDetail, loading } = this.observableScreen;
    if (!courseDetail || loading) return;
    if (courseDetail._id === this.screen.rootStore.courseStore.courseDetail?._id) void this.loadPosition();
    else this.reload();
  };

  /** Run when the learner comes back from a lesson or a test. */
  readonly fetchProgressCourse = (): void => {
    const { courseDetail } = this.observableScreen;
    if (!courseDetail) return;
    void this.loadPosition();
    this.fetchProgressCourseById(String(courseDetail._id));
  };

  /** The units keep the numbers that they have in the whole course. */
  readonly setCourseDetailOffline = (
    course: ObservableNewCourse,
    units: readonly (CourseUnit & { unitIndex: number })[],
  ): void => {
    runInAction(() => {
      const shown = units.map(
        ({ id: _id, unitIndex: index, ...unit }) => new ObservableUnitCourse({ ...unit, _id, index }),
      );
      Object.assign(this.observableScreen, { courseDetail: course, units: shown, loading: false });
    });
    // The device holds the whole course and the progress in it, and the player counts on both.
    this.reload();
  };

  /** Leaves the course for the catalogue. */
  readonly backMain = (): void => {
    pathMessage.hide();
    this.round += 1;
    this.screen.eventBus.publish(createAction(ActionType.CANCEL__GET_COURSE_DETAIL));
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
  readonly nextUnit = (): void => this.screen.navigatorDelegate.push(ScreenName.FINISH_UNIT_SCREEN);

  /** The unit and lesson to go on with, once that is known. */
  getCurrent(): LessonPosition | undefined {
    const { courseDetail, units, position, isProgressKnown } = this.observableScreen;
    if (!courseDetail || !isProgressKnown) return undefined;
    return findCurrentLesson(courseDetail, units, this.screen.rootStore.courseStore, position);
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
    const test = { indexGroup, isFinalExam, onBack: this.fetchProgressCourse };
    const params = createTestParams(courseDetail, units, test);
    this.screen.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, params);
  };

  /** Opens a downloaded lesson. */
  readonly goToLesson = (
    lesson: CourseLesson,
    unitId: string | number,
    progress: Readonly<Record<string, LessonProgress>> = {},
  ): void => {
    const { courseDetail, units } = this.observableScreen;
    const unitCourse = units.find(({ _id }) => String(_id) === String(unitId));
    if (unitCourse)
      this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse: lesson }));
    this.screen.navigatorDelegate.push(ScreenName.LESSON_START_SCREEN, {
      name: lesson.name,
      unitDetail: lesson,
      lessonProgress: progress[lesson.id],
      onBack: this.fetchProgressCourse,
      courseId: courseDetail?._id ?? "",
      unitId,
      courseName: courseDetail?.title ?? "",
      unitName: unitCourse?.title ?? "",
      isReview: false,
      isOffline: true,
    });
  };

  readonly goToInfoCourse = (): Promise<void> =>
    openCourseInformation(this.screen, this.observableScreen.courseDetail);

  /** Opens a screen that reads the open course from the course store. */
  readonly openScreen = (name: PlainScreenName): void => this.screen.navigatorDelegate.push(name);

  readonly findNextCourse = (): void => {
    const currentId = this.observableScreen.courseDetail?._id;
    this.screen.navigatorDelegate.push(ScreenName.NEXT_COURSE_SCREEN, { currentId });
  };

  readonly showFeedbackCourse = (): void =>
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_FEEDBACK_COURSE, {});

  private openUnit(unitCourse: ObservableUnitCourse, item?: CourseLesson, indexFlashCard?: number): void {
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    this.screen.navigatorDelegate.push(ScreenName.LESSON_DETAIL_SCREEN, {
      ...createLessonDetailParams(this.screen.rootStore.courseStore, unitCourse),
      onBack: this.fetchProgressCourse,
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

  /** Ends when the lesson that the learner opened last is known, too. */
  private takeCourse(courseId: string): Promise<void> {
    const { observableScreen } = this;
    const { courseDetail, units } = this.screen.rootStore.courseStore;
    runInAction(() => {
      observableScreen.loading = false;
      if (String(courseDetail?._id) !== courseId) return;
      Object.assign(observableScreen, { courseDetail, units });
    });
    return this.loadPosition();
  }

  /** Without it, progress tells where to go on. */
  private async loadPosition(): Promise<void> {
    const courseId = this.observableScreen.courseDetail?._id;
    if (courseId === undefined) return;
    const position = await playingCourse.read(this.userId, courseId).catch(() => undefined);
    runInAction(() => {
      if (this.observableScreen.courseDetail?._id === courseId) this.observableScreen.position = position;
    });
  }

  private get userId(): string {
    return this.screen.rootStore.userStore.existingCurrentUser.userId;
  }
}
