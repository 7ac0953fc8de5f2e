import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { baseConstants } from "@/core/config/baseConstants";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { constants } from "@/core/tables/constants";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LessonAllScreenDelegate, LoadOutcome } from "../lesson-list/LessonAllScreenDelegate";
import { pathMessage } from "../lesson-list/pathMessage";
import { lessonStrings } from "../lessonStrings";
import { DownloadedCoursesDelegate } from "../offline/DownloadedCoursesDelegate";
import type { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import type { StartUpDelegate } from "../start/StartUpDelegate";
import type { CourseSearch } from "./CourseSearch";
import { NewCourseDelegate } from "./NewCourseDelegate";
import type { ObservableCourseAllScreen } from "./ObservableCourseAllScreen";

const { NUMBER_GET_MORE_ITEM: PAGE } = constants;
const { key_dev_mode: DEV_MODE } = baseConstants;
/** The service may no longer offer some of the courses that a learner began. */
const ASKED = 7;
const SHOWN = 5;
const LAST_SCREEN_TIME = 24 * 60 * 60 * 1000;

type Stores = Pick<RootStores, "userStore" | "courseStore" | "networkStore">;

/** Finds courses, new ones and those the learner has begun, and opens them. */
export class CourseAllScreenDelegate {
  /** Stands in for the catalogue while there is no network. */
  readonly downloaded: DownloadedCoursesDelegate;
  private appearances = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly observableScreen: ObservableCourseAllScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFailedDialog">,
    private readonly newCourseDelegate: NewCourseDelegate,
    readonly lessonAllScreenDelegate: LessonAllScreenDelegate,
    private readonly progressDelegate: CourseGameProgressDelegate,
    private readonly stores: Stores,
    private readonly startUpDelegate: StartUpDelegate,
  ) {
    this.downloaded = new DownloadedCoursesDelegate(
      eventBus,
      stores,
      newCourseDelegate,
      lessonAllScreenDelegate,
      () => stores.networkStore.isConnected === false,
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
    this.lessonAllScreenDelegate.counters.stopTimeOutShowReview();
    pathMessage.hide();
  };

  readonly onAppear = (): void => {
    this.appearances += 1;
    if (this.appearances > 1) {
      this.rememberScreen();
      this.lessonAllScreenDelegate.onAppear();
      // A lesson may have been finished meanwhile.
      if (this.stores.networkStore.isConnected !== false) this.fetchCourseProgressByUserId();
    }
    this.askForOpinion();
    this.eventBus.publish(createAction(ActionType.UPDATE_ICON_LIBRARY));
  };

  readonly navigateToTranslateScreen = (): void => openDictionary(this.navigatorDelegate);

  /** The back button closes the open course first. */
  readonly onBack = (): boolean => {
    const isCourseOpen = this.observableScreen.lessonAllScreenObservable.courseDetail !== undefined;
    if (isCourseOpen) this.lessonAllScreenDelegate.backMain();
    return isCourseOpen;
  };

  /** Without the network the tab shows what was downloaded. */
  readonly initData = (): void => {
    if (this.stores.networkStore.isConnected === false) {
      this.observableScreen.newCourseList.clear();
      this.lessonAllScreenDelegate.backMain();
      void this.downloaded.loadOfflineCourse();
      return;
    }
    this.lessonAllScreenDelegate.reload();
    void this.newCourseDelegate.fetchTags();
    this.fetchCourseAll();
    this.fetchCourseProgressByUserId();
  };

  /** Lists the courses anew, as the learner has narrowed them. */
  readonly fetchCourseAll = (): void => {
    const { options, preview } = this.observableScreen;
    this.newCourseDelegate.fetch({ mode: preview ? "preview" : "live", options, number: PAGE });
  };

  readonly setSearchParam = (changes: Partial<CourseSearch>): void => {
    const options = { ...this.observableScreen.options, ...changes };
    if (JSON.stringify(options) === JSON.stringify(this.observableScreen.options)) return;
    runInAction(() => {
      this.observableScreen.options = options;
    });
    this.fetchCourseAll();
  };

  readonly togglePreview = (): void => {
    const { observableScreen } = this;
    const isPreviewMode = !observableScreen.preview;
    runInAction(() => {
      observableScreen.preview = isPreviewMode;
    });
    this.lessonAllScreenDelegate.togglePreview(isPreviewMode);
    this.eventBus.publish(createAction(ActionType.COURSE__CHANGE_PREVIEW_MODE, { isPreviewMode }));
    this.fetchCourseAll();
    this.fetchCourseProgressByUserId();
  };

  /** Brings the courses that the learner has begun up to date. A failure leaves them as they are. */
  readonly fetchCourseProgressByUserId = (): void =>
    this.progressDelegate.fetchCourseProgressByUserId(this.user.userId, {
      onSaving() {},
      onSaveSucceeded: () => this.showLearningCourses(),
      onSaveFailed() {},
    });

  /** @param onLoaded called when its units are there, or cannot be had */
  readonly goToNewCourse = (courseId: string | number, onLoaded?: (outcome: LoadOutcome) => void): void =>
    this.lessonAllScreenDelegate.loadCourseDetail(courseId, onLoaded);

  /** What is known of the course is shown at once. */
  readonly navigateCourseDetailNew = (course: ObservableNewCourse): void => {
    if (this.stores.networkStore.isConnected === false) {
      this.downloaded.goToLessonOffline(course);
      return;
    }
    runInAction(() => {
      this.observableScreen.lessonAllScreenObservable.courseDetail = course;
    });
    this.goToNewCourse(course._id);
  };

  /** The tab shows only the latest courses that the learner has begun. */
  get hasMoreLearningCourses(): boolean {
    return this.stores.courseStore.allCourseProgress.length > SHOWN;
  }

  readonly showAllLearningCourses = (): void =>
    this.navigatorDelegate.push(ScreenName.NEW_COURSE_PROGRESS_SCREEN, {
      navigateCourseDetailNew: this.navigateCourseDetailNew,
    });

  /** Where the catalogue cannot be had, they are still there. */
  readonly showDownloaded = (): void => this.navigatorDelegate.push(ScreenName.DOWNLOADED_COURSE_CONTAINER);

  readonly goToCourseFromDeepLink = (
    courseId: string,
    unitId?: string,
    lessonId?: string,
    indexFlashCard?: number,
  ): void => {
    this.navigatorDelegate.mergeOptions({ bottomTabs: { currentTabIndex: 0 } });
    const uncover = this.navigatorDelegate.cover(ScreenName.COURSE_LOADING_SCREEN);
    this.goToNewCourse(courseId, async (outcome) => {
      const isGone =
        outcome === "failed" && (await NewCourseDelegate.fetchByIds(this.eventBus, [courseId]))?.length === 0;
      uncover();
      const message = isGone ? lessonStrings.courseGone : lessonStrings.courseUnavailable;
      if (outcome === "failed") this.dialogDelegate.showFailedDialog({ error: { message } });
      if (outcome !== "shown") return;
      const { units, courseProgress } = this.stores.courseStore;
      const index = units.findIndex(({ _id }) => String(_id) === unitId);
      const unit = units[index];
      const isOpen = unit && (index === 0 || unit.independent || courseProgress.has(String(unit._id)));
      if (isOpen) this.lessonAllScreenDelegate.showLesson(unit, lessonId, indexFlashCard);
    });
  };

  /** Other screens leave it to the tab to make a certificate and to open a course. */
  private autoUpdateGetCert(): void {
    const { counters } = this.lessonAllScreenDelegate;
    this.eventBus.subscribe(on(ActionType.GET_CERT_SUCCEEDED, ({ name }) => counters.createCert(name)));
    counters.autoCheckCert();
    this.eventBus.subscribe(
      on(ActionType.GO_TO_NEW_COURSE, ({ courseMiniDetail }) => this.goToNewCourse(courseMiniDetail._id)),
    );
  }

  private autoUpdateListCourseChange(): void {
    this.downloaded.start();
    this.observer.reaction(() => this.stores.networkStore.isConnected, this.initData);
  }

  /** A course that was just finished is fresh in mind. */
  private askForOpinion(): void {
    const { courseStore } = this.stores;
    if (!courseStore.showFeedbackCourse) return;
    runInAction(() => {
      courseStore.showFeedbackCourse = false;
    });
    this.lessonAllScreenDelegate.showFeedbackCourse();
  }

  /** The app opens with the tab that the learner used last, for a day. */
  private rememberScreen(): void {
    const screenName = ScreenName.COURSE_ALL_SCREEN;
    if ((this.user.userLatestScreen as { screenName?: string } | undefined)?.screenName === screenName)
      return;
    const screen = { screenName, time: String(Date.now() + LAST_SCREEN_TIME) };
    void saveUserSettings(this.eventBus, { [UserExtraDataName.LATEST_SCREEN]: screen }, { isLocal: true });
  }

  /** Authors look at courses before they are published. */
  private async initCheckRegisterDev(): Promise<void> {
    const isDevMob = (await KeyValueStorage.getString(DEV_MODE).catch(() => undefined)) === "true";
    runInAction(() => {
      this.observableScreen.isDevMob = isDevMob;
    });
  }

  private async showLearningCourses(): Promise<void> {
    const { allCourseProgress } = this.stores.courseStore;
    const ids = allCourseProgress.slice(0, ASKED).map(({ courseId }) => String(courseId));
    const courses = await NewCourseDelegate.fetchByIds(this.eventBus, ids);
    runInAction(() => {
      if (courses) this.observableScreen.newCourseList.learningCourseArr = courses.slice(0, SHOWN);
    });
  }

  private get user() {
    return this.stores.userStore.existingCurrentUser;
  }
}
