import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { constants } from "@/core/tables/constants";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LessonAllScreenDelegate, type LoadOutcome } from "../lesson-list/LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import { pathMessage } from "../lesson-list/pathMessage";
import { lessonStrings } from "../lessonStrings";
import { fetchNextCourses } from "../next-course/fetchNextCourses";
import { DownloadedCoursesDelegate } from "../offline/DownloadedCoursesDelegate";
import { mayAskForOpinion } from "../outcome/feedback/mayAskForOpinion";
import type { StartUpDelegate } from "../start/StartUpDelegate";
import { CourseDescriptions } from "../translation/CourseDescriptions";
import { isCourseFinished } from "./getCoursePercent";
import { type CourseSearch, NewCourseDelegate, ObservableNewCourseListState } from "./NewCourseDelegate";

export class ObservableCourseAllScreen extends ObservableScreen {
  @observableRef accessor options: CourseSearch = { tags: [], text: "" };
  /** Shows what the service has not published yet. */
  @observable accessor preview = false;
  /** The learner may switch to the preview. */
  @observable accessor isDevMob = false;
  readonly newCourseList = new ObservableNewCourseListState();
  /** The open course lies over the catalogue. */
  readonly lessonAllScreenObservable = new ObservableLessonAllScreen();
}

const { NUMBER_GET_MORE_ITEM: PAGE } = constants;
const { key_dev_mode: DEV_MODE } = baseConstants;
/** The service may no longer offer some of the courses that a learner began. */
const ASKED = 7;
const SHOWN = 5;
const LAST_SCREEN_TIME = 24 * 60 * 60 * 1000;

/** Finds courses, new ones and those the learner has begun, and opens them. */
export class CourseAllScreenDelegate {
  /** Stands in for the catalogue while there is no network. */
  readonly downloaded: DownloadedCoursesDelegate;
  readonly lessonAllScreenDelegate: LessonAllScreenDelegate;
  readonly descriptions: CourseDescriptions;
  private readonly newCourseDelegate: NewCourseDelegate;
  private appearances = 0;
  /** The server is being told of another level, by which it puts the courses in order. */
  private isLevelOnItsWay = false;
  /** Those that the server has put at the end of the list. */
  private finishedCount: number | undefined;

  constructor(
    private readonly screen: OpenScreen<object, ObservableCourseAllScreen>,
    private readonly startUpDelegate: Pick<StartUpDelegate, "initOnceData" | "checkUser" | "stop">,
  ) {
    const { eventBus, observableScreen, rootStore } = screen;
    const { newCourseList, lessonAllScreenObservable } = observableScreen;
    this.newCourseDelegate = new NewCourseDelegate(eventBus, newCourseList);
    this.descriptions = new CourseDescriptions(screen, () => newCourseList.courseListArray);
    this.lessonAllScreenDelegate = new LessonAllScreenDelegate(screen, lessonAllScreenObservable);
    this.downloaded = new DownloadedCoursesDelegate(
      screen,
      newCourseList,
      this.lessonAllScreenDelegate,
      () => rootStore.networkStore.isConnected === false,
    );
  }

  /** Called once, when the tab is built. */
  readonly start = (): void => {
    this.autoUpdateGetCert();
    this.autoUpdateListCourseChange();
    this.initData();
    void this.initCheckRegisterDev();
    this.startUpDelegate.initOnceData(this.goToCourseFromDeepLink);
    void this.startUpDelegate.checkUser();
  };

  readonly stop = (): void => this.startUpDelegate.stop();

  readonly onDisappear = (): void => {
    this.lessonAllScreenDelegate.counters.onDisappear();
    pathMessage.hide();
  };

  readonly onAppear = (): void => {
    this.appearances += 1;
    this.lessonAllScreenDelegate.counters.onAppear();
    if (this.appearances > 1) {
      this.rememberScreen();
      this.lessonAllScreenDelegate.onAppear();
      // A lesson may have been finished meanwhile.
      if (this.screen.rootStore.networkStore.isConnected !== false) void this.fetchCourseProgressByUserId();
    }
    void this.askForOpinion();
    this.screen.eventBus.publish(createAction(ActionType.UPDATE_ICON_LIBRARY));
  };

  readonly navigateToTranslateScreen = (): void => openDictionary(this.screen.navigatorDelegate);

  /** The back button closes the open course first. */
  readonly onBack = (): boolean => {
    const isCourseOpen = this.screen.observableScreen.lessonAllScreenObservable.courseDetail !== undefined;
    if (isCourseOpen) this.lessonAllScreenDelegate.backMain();
    return isCourseOpen;
  };

  /** Without the network the tab shows what was downloaded. */
  readonly initData = (): void => {
    if (this.screen.rootStore.networkStore.isConnected === false) {
      this.screen.observableScreen.newCourseList.clear();
      this.lessonAllScreenDelegate.backMain();
      void this.downloaded.loadOfflineCourse();
      return;
    }
    this.lessonAllScreenDelegate.reload();
    void this.newCourseDelegate.fetchTags();
    this.fetchCourseAll();
    void this.fetchCourseProgressByUserId();
  };

  /** Lists the courses anew, as the learner has narrowed them. */
  readonly fetchCourseAll = (): void => {
    const { options, preview } = this.screen.observableScreen;
    this.newCourseDelegate.fetch({ mode: preview ? "preview" : "live", options, number: PAGE });
  };

  readonly setSearchParam = (changes: Partial<CourseSearch>): void => {
    const options = { ...this.screen.observableScreen.options, ...changes };
    if (JSON.stringify(options) === JSON.stringify(this.screen.observableScreen.options)) return;
    runInAction(() => {
      this.screen.observableScreen.options = options;
    });
    this.fetchCourseAll();
  };

  readonly togglePreview = (): void => {
    const { observableScreen } = this.screen;
    const isPreviewMode = !observableScreen.preview;
    runInAction(() => {
      observableScreen.preview = isPreviewMode;
    });
    this.lessonAllScreenDelegate.togglePreview(isPreviewMode);
    this.screen.eventBus.publish(createAction(ActionType.COURSE__CHANGE_PREVIEW_MODE, { isPreviewMode }));
    this.fetchCourseAll();
    void this.fetchCourseProgressByUserId();
  };

  /** Brings the courses that the learner has begun up to date. A failure leaves them as they are. */
  readonly fetchCourseProgressByUserId = async (): Promise<void> => {
    const { userId } = this.user;
    try {
      await this.screen.eventBus.request(ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH, { userId });
    } catch {
      return;
    }
    await this.showLearningCourses();
  };

  /** @param onLoaded called when its units are there, or cannot be had */
  readonly goToNewCourse = (courseId: string | number, onLoaded?: (outcome: LoadOutcome) => void): void =>
    this.lessonAllScreenDelegate.loadCourseDetail(courseId, { onLoaded });

  /** What is known of the course is shown at once. */
  readonly navigateCourseDetailNew = (course: ObservableNewCourse): void => {
    if (this.screen.rootStore.networkStore.isConnected === false) {
      this.downloaded.goToLessonOffline(course);
      return;
    }
    runInAction(() => {
      this.screen.observableScreen.lessonAllScreenObservable.courseDetail = course;
    });
    this.goToNewCourse(course._id);
  };

  /** The tab shows only the latest courses that the learner has begun. */
  get hasMoreLearningCourses(): boolean {
    return this.screen.rootStore.courseStore.allCourseProgress.length > SHOWN;
  }

  readonly showAllLearningCourses = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.NEW_COURSE_PROGRESS_SCREEN, {
      navigateCourseDetailNew: this.navigateCourseDetailNew,
    });

  /** Where the catalogue cannot be had, they are still there. */
  readonly showDownloaded = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.DOWNLOADED_COURSE_CONTAINER);

  readonly goToCourseFromDeepLink = (
    courseId: string,
    unitId?: string,
    lessonId?: string,
    indexFlashCard?: number,
  ): void => {
    this.screen.navigatorDelegate.mergeOptions({ bottomTabs: { currentTabIndex: 0 } });
    const uncover = this.screen.navigatorDelegate.cover(ScreenName.COURSE_LOADING_SCREEN);
    this.goToNewCourse(courseId, async (outcome) => {
      const isGone =
        outcome === "failed" &&
        (await NewCourseDelegate.fetchByIds(this.screen.eventBus, [courseId]))?.length === 0;
      uncover();
      const message = isGone ? lessonStrings.courseGone : lessonStrings.courseUnavailable;
      if (outcome === "failed") this.screen.dialogDelegate.showFailedDialog({ error: { message } });
      if (outcome !== "shown") return;
      const { units, courseProgress } = this.screen.rootStore.courseStore;
      const index = units.findIndex(({ _id }) => String(_id) === unitId);
      const unit = units[index];
      const isOpen = unit && (index === 0 || unit.independent || courseProgress.has(String(unit._id)));
      if (isOpen) this.lessonAllScreenDelegate.showLesson(unit, lessonId, indexFlashCard);
    });
  };

  /** Other screens leave it to the tab to make a certificate and to open a course. */
  private autoUpdateGetCert(): void {
    const { counters } = this.lessonAllScreenDelegate;
    this.screen.eventBus.subscribe(
      on(ActionType.GET_CERT_SUCCEEDED, ({ name }) => counters.createCert(name)),
    );
    counters.autoCheckCert();
    this.screen.eventBus.subscribe(
      on(ActionType.GO_TO_NEW_COURSE, ({ courseMiniDetail }) => this.goToNewCourse(courseMiniDetail._id)),
    );
  }

  private autoUpdateListCourseChange(): void {
    this.downloaded.start();
    this.screen.observer.reaction(() => this.screen.rootStore.networkStore.isConnected, this.initData);
    this.screen.eventBus.subscribe(
      on(ActionType.USER__UPLOADING_USER, ({ user }) => {
        const isLevel = ({ dataName }: { dataName: string }) => dataName === UserExtraDataName.USER_LEVEL;
        this.isLevelOnItsWay = user?.extraData.some(isLevel) === true;
      }),
    );
    this.screen.eventBus.subscribe(
      on(ActionType.USER__UPLOAD_USER_SUCCEEDED, () => {
        if (this.isLevelOnItsWay) void this.screen.observableScreen.newCourseList.reload();
      }),
    );
  }

  /** A course that was just finished is fresh in mind. */
  private async askForOpinion(): Promise<void> {
    const { courseStore } = this.screen.rootStore;
    if (!courseStore.showFeedbackCourse) return;
    runInAction(() => {
      courseStore.showFeedbackCourse = false;
    });
    const courseId = String(courseStore.courseDetail?._id);
    if (await mayAskForOpinion(this.user.userId, courseId)) this.lessonAllScreenDelegate.showFeedbackCourse();
  }

  /** The app opens with the tab that the learner used last, for a day. */
  private rememberScreen(): void {
    const screenName = ScreenName.COURSE_ALL_SCREEN;
    if ((this.user.userLatestScreen as { screenName?: string } | undefined)?.screenName === screenName)
      return;
    const screen = { screenName, time: String(Date.now() + LAST_SCREEN_TIME) };
    void saveUserSettings(
      this.screen.eventBus,
      { [UserExtraDataName.LATEST_SCREEN]: screen },
      { isLocal: true },
    );
  }

  /** Authors look at courses before they are published. */
  private async initCheckRegisterDev(): Promise<void> {
    const isDevMob = (await KeyValueStorage.getString(DEV_MODE).catch(() => undefined)) === "true";
    runInAction(() => {
      this.screen.observableScreen.isDevMob = isDevMob;
    });
  }

  /** The courses to go on with, from what is known of the progress in them. */
  private async showLearningCourses(): Promise<void> {
    const { courseStore } = this.screen.rootStore;
    const ids = courseStore.allCourseProgress.slice(0, ASKED).map(({ courseId }) => String(courseId));
    const courses = await NewCourseDelegate.fetchByIds(this.screen.eventBus, ids);
    if (!courses) return;
    const isFinished = (course: ObservableNewCourse) => isCourseFinished(courseStore, course);
    const finished = courses.filter(isFinished);
    const begun = courses.filter((course) => !isFinished(course));
    const { newCourseList } = this.screen.observableScreen;
    if (finished.length !== (this.finishedCount ?? finished.length)) void newCourseList.reload();
    this.finishedCount = finished.length;
    const [last] = finished;
    // Whoever has finished everything is led on.
    const next = last && begun.length === 0 ? await this.findNextCourse(last) : undefined;
    runInAction(() => {
      newCourseList.learningCourseArr = [...(next ? [next] : begun), ...finished].slice(0, SHOWN);
    });
  }

  /** Nothing when all are finished, or the service can't be reached. */
  private async findNextCourse({ _id }: ObservableNewCourse): Promise<ObservableNewCourse | undefined> {
    const courses = await fetchNextCourses(this.screen, _id).catch(() => []);
    return courses.find((course) => !isCourseFinished(this.screen.rootStore.courseStore, course));
  }

  private get user() {
    return this.screen.rootStore.userStore.existingCurrentUser;
  }
}
