import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { shuffle } from "@/core/utils/shuffle";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { browsingStrings } from "../browsingStrings";
import { getCategoryName } from "../categories/getCategoryName";
import { GoVideoListType } from "../GoVideoListType";
import { GoCategoryDelegate } from "../lists/GoCategoryDelegate";
import { GoCourseDelegate } from "../lists/GoCourseDelegate";
import { GoVideoByCategoryDelegate } from "../lists/GoVideoByCategoryDelegate";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { ObservableGoVideoByCategory } from "../lists/ObservableGoVideoByCategory";
import "../onboarding/OnboardingVideoParams";
import type { ObservableHomeFeed } from "./ObservableHomeFeed";
import { showSavedHighLights } from "./showSavedHighLights";

type Stores = Pick<
  RootStores,
  | "setStore"
  | "userStore"
  | "categoryStore"
  | "onboardingSettingStore"
  | "globalVarStore"
  | "settingLocalStore"
>;

const RANDOM_CLIPS = 4;
const FIRST_VIDEOS = 5;

/** Fills the video feed, and leads from it to everything that can be watched. */
export class HomeScreenDelegate {
  readonly courses: GoCourseDelegate;
  private readonly highLights: GoVideoDelegate;
  private readonly recentlyAdded: GoVideoDelegate;
  private readonly watched: GoVideoDelegate;
  private readonly categories: GoCategoryDelegate;
  private readonly rows: GoVideoByCategoryDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly model: ObservableHomeFeed,
    private readonly stores: Stores,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    const { setStore, categoryStore } = stores;
    this.courses = new GoCourseDelegate(eventBus);
    this.highLights = new GoVideoDelegate(eventBus, setStore, model.highLightVideos);
    this.recentlyAdded = new GoVideoDelegate(eventBus, setStore, model.recentlyAddedVideos);
    this.watched = new GoVideoDelegate(eventBus, setStore, model.watchedVideos);
    this.categories = new GoCategoryDelegate(eventBus, categoryStore);
    this.rows = new GoVideoByCategoryDelegate(eventBus, categoryStore, model.videoByCategory);
  }

  /** Called once, when the feed is shown for the first time. */
  readonly firstGet = (): void => {
    runInAction(() => {
      this.model.screenAppearedTimes = 1;
    });
    // Topics are also chosen among the settings, and on other devices.
    this.observer.reaction(() => [...this.topics, "", ...this.levels].join(), this.loadRows);
    if (!this.model.highLightVideos.videoList)
      showSavedHighLights(this.model.highLightVideos, this.stores.globalVarStore);
    this.load();
    const { typeLearning } = this.stores.onboardingSettingStore.onboardingSetting ?? {};
    if (typeLearning === "type1" || typeLearning === "type2")
      this.observer.when(() => Boolean(this.model.highLightVideos.videoList?.size), this.offerFirstVideos);
    // Whoever has not said yet what they like is asked, once.
    else if (this.topics.length === 0)
      this.navigatorDelegate.push(ScreenName.FAVORITE_TOPIC_SCREEN, { isSelectTopic: true });
  };

  /** The learner has asked for less to be loaded. */
  get isLight(): boolean {
    return this.stores.settingLocalStore.data.optimizeLoadVideo === true;
  }

  /** Fills the top of the feed before the learner comes to it. */
  readonly preload = (): void => {
    if (this.model.screenAppearedTimes > 0 || this.isLight) return;
    this.fetchVideoHighLightOnly();
    this.categories.fetchAllCategory();
  };

  readonly refresh = (): void => {
    this.load();
    this.loadWatchAndFavoriteVideo();
  };

  readonly loadWatchAndFavoriteVideo = (): void => {
    const startedAt = Date.now();
    this.watched.loadIsWatchedData(() =>
      RemoteLogger.logEvent("kest_video_recent_watch_load", { duration: (Date.now() - startedAt) / 1000 }),
    );
  };

  readonly navigateToFilterScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      categories: this.stores.categoryStore.categoryList,
      selectedCategories: [...this.topics],
      selectedLevels: [...this.levels],
      onBack: this.onBackFilterScreen,
    });

  readonly onBackFilterScreen = (categories: readonly string[], levels: readonly number[]): void => {
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_FAVORITE_TOPIC]: categories,
      [UserExtraDataName.USER_FAVORITE_LEVEL]: levels,
    });
  };

  readonly navigateToVideoSearchScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.HOME_SEARCH_SCREEN, {
      categories: this.stores.categoryStore.categoryList,
    });

  readonly gotoYoutubeConnect = (): void => {
    RemoteLogger.logEvent("kest_video_choose_youtube_connect");
    this.navigatorDelegate.push(ScreenName.VIDEO_SEARCH_SETTING_SCREEN);
  };

  readonly openVideo = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  /** A new learner who likes videos best picks the first one, and is asked about topics another day. */
  private readonly offerFirstVideos = (): void => {
    const { onboardingSettingStore } = this.stores;
    const shown = [...(this.model.highLightVideos.videoList?.values() ?? [])].slice(0, FIRST_VIDEOS);
    runInAction(() => {
      onboardingSettingStore.onboardingSetting = {
        ...onboardingSettingStore.onboardingSetting,
        typeLearning: undefined,
      };
    });
    this.navigatorDelegate.showLightBox(ScreenName.ONBOARDING_VIDEO_SCREEN, {
      videos: shown.map(({ _id, image, duration, title }) => ({
        videoId: _id,
        image,
        timestamp: formatTimeFromDuration(duration),
        title,
      })),
      goToVideo: ({ videoId }) => {
        const video = shown.find(({ _id }) => _id === videoId);
        if (video) this.openVideo(video);
      },
      goToSearchYt: this.navigateToVideoSearchScreen,
    });
  };

  readonly openCollection = (courseMiniDetail: ObservableGoCourse): void =>
    this.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: browsingStrings.watch,
    });

  readonly openCollections = (): void => this.navigatorDelegate.push(ScreenName.COURSE_OLD_SCREEN);

  readonly openDownloads = (): void => this.navigatorDelegate.push(ScreenName.OFFLINE_VIDEO_SCREEN);

  readonly openList = (type: GoVideoListType, name: string): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { type, name });

  readonly openCategory = (category: ObservableGoVideoByCategory): void =>
    this.navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
      type: GoVideoListType.CATEGORY_ID,
      genre: category.id,
      displayName: getCategoryName(category),
    });

  /** What the learner wants to see. Nothing stands for everything. */
  private get topics(): readonly string[] {
    return this.stores.userStore.settings.favoriteTopic;
  }

  private get levels(): readonly number[] {
    return this.stores.userStore.settings.userFavoriteLevel;
  }

  /** The parts come side by side: one that fails does not cost the learner the others. */
  private load(): void {
    this.fetchVideoHighLightOnly();
    this.recentlyAdded.fetch(GoVideoListType.RECENTLY);
    this.loadRows();
  }

  private fetchVideoHighLightOnly(): void {
    this.highLights.fetch(GoVideoListType.HIGH_LIGHT);
    void this.courses.fetchFeature();
  }

  private readonly loadRows = (): void => {
    const { videoByCategory } = this.model;
    const startedAt = Date.now();
    const load = () =>
      this.rows.fetchByOption(this.topics, this.levels, () => {
        const duration = (Date.now() - startedAt) / 1000;
        RemoteLogger.logEvent("kest_material_load", { type: "video", duration });
        runInAction(() => {
          this.model.randomClips = shuffle(videoByCategory.clipArray).slice(0, RANDOM_CLIPS);
        });
      });
    this.categories.fetchAllCategory(load, () =>
      runInAction(() => videoByCategory.fetchState.set(ActivityState.ERROR)),
    );
  };
}
