import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { shuffle } from "@/core/utils/shuffle";
import { saveChoice } from "@/state/settings/saveChoice";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { browsingStrings } from "../browsingStrings";
import { getCategoryName } from "../categories/getCategoryName";
import { fetchCategories } from "../lists/fetchCategories";
import { GoCourseDelegate } from "../lists/GoCourseDelegate";
import { GoVideoByCategoryDelegate } from "../lists/GoVideoByCategoryDelegate";
import { GoVideoDelegate, GoVideoListType } from "../lists/GoVideoDelegate";
import type { ObservableGoVideoByCategory } from "../lists/ObservableGoVideoByCategory";
import type { ObservableHomeFeed } from "./ObservableHomeFeed";

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The featured videos of last time. */
    highLightVideos?: readonly VideoRecord[];
  }
}

/** Until the new ones have come, and without a network, the featured videos are those of last time. */
function showSavedHighLights(
  state: ObservableGoVideoListState,
  { dataStorage }: Pick<ObservableGlobalVarStore, "dataStorage">,
): void {
  const { highLightVideos = [] } = dataStorage;
  if (highLightVideos.length > 0)
    state.show(highLightVideos.map((video) => convertToObservableGoVideo(video)));
}

const RANDOM_CLIPS = 4;
const FIRST_VIDEOS = 5;

/** Fills the video feed, and leads from it to everything that can be watched. */
export class HomeScreenDelegate {
  readonly courses: GoCourseDelegate;
  private readonly highLights: GoVideoDelegate;
  private readonly recentlyAdded: GoVideoDelegate;
  private readonly watched: GoVideoDelegate;
  private readonly rows: GoVideoByCategoryDelegate;

  constructor(
    private readonly screen: ScreenTools,
    private readonly model: ObservableHomeFeed,
  ) {
    const { eventBus, rootStore } = screen;
    const { setStore, categoryStore } = rootStore;
    this.courses = new GoCourseDelegate(eventBus);
    this.highLights = new GoVideoDelegate(eventBus, setStore, model.highLightVideos);
    this.recentlyAdded = new GoVideoDelegate(eventBus, setStore, model.recentlyAddedVideos);
    this.watched = new GoVideoDelegate(eventBus, setStore, model.watchedVideos);
    this.rows = new GoVideoByCategoryDelegate(eventBus, categoryStore, model.videoByCategory);
  }

  /** Called once, when the feed is shown for the first time. */
  readonly firstGet = (): void => {
    const { navigatorDelegate, observer, rootStore } = this.screen;
    runInAction(() => {
      this.model.screenAppearedTimes = 1;
    });
    // Topics are also chosen among the settings, and on other devices.
    observer.reaction(() => [...this.topics, "", ...this.levels].join(), this.loadRows);
    if (!this.model.highLightVideos.videoList)
      showSavedHighLights(this.model.highLightVideos, rootStore.globalVarStore);
    this.load();
    const { typeLearning: likes, firstMaterial } = rootStore.onboardingSettingStore.onboardingSetting ?? {};
    // A first plan may begin with a video too, whatever its learner likes best.
    if (likes === "type1" || likes === "type2" || firstMaterial === ScreenName.HOME_SCREEN)
      observer.when(() => Boolean(this.model.highLightVideos.videoList?.size), this.offerFirstVideos);
    // Whoever has never said what they like is asked, once, and not in place of what is on the device.
    else if (
      rootStore.networkStore.isConnected !== false &&
      !rootStore.userStore.currentUser?.getSetting(UserExtraDataName.USER_FAVORITE_TOPIC)
    )
      navigatorDelegate.push(ScreenName.FAVORITE_TOPIC_SCREEN, { isSelectTopic: true });
  };

  /** The learner has asked for less to be loaded. */
  get isLight(): boolean {
    return this.screen.rootStore.settingLocalStore.data.optimizeLoadVideo === true;
  }

  /** Fills the top of the feed before the learner comes to it. */
  readonly preload = (): void => {
    if (this.model.screenAppearedTimes > 0 || this.isLight) return;
    this.fetchVideoHighLightOnly();
    void fetchCategories(this.screen).catch(() => {});
  };

  readonly refresh = (): void => {
    this.load();
    void this.loadWatchAndFavoriteVideo();
  };

  readonly loadWatchAndFavoriteVideo = async (): Promise<void> => {
    const startedAt = Date.now();
    if (await this.watched.loadIsWatchedData())
      RemoteLogger.logEvent("kest_video_recent_watch_load", { duration: (Date.now() - startedAt) / 1000 });
  };

  /** The learner sees only some topics or levels. */
  get isFiltered(): boolean {
    return this.topics.length + this.levels.length > 0;
  }

  readonly showAll = (): void => this.onBackFilterScreen([], []);

  readonly navigateToFilterScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      categories: this.screen.rootStore.categoryStore.categoryList,
      selectedCategories: [...this.topics],
      selectedLevels: [...this.levels],
      onBack: this.onBackFilterScreen,
    });

  readonly onBackFilterScreen = (categories: readonly string[], levels: readonly number[]): void => {
    void saveChoice(this.screen, {
      [UserExtraDataName.USER_FAVORITE_TOPIC]: categories,
      [UserExtraDataName.USER_FAVORITE_LEVEL]: levels,
    });
  };

  readonly navigateToVideoSearchScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.HOME_SEARCH_SCREEN, {
      categories: this.screen.rootStore.categoryStore.categoryList,
    });

  readonly gotoYoutubeConnect = (): void => {
    RemoteLogger.logEvent("kest_video_choose_youtube_connect");
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_SEARCH_SETTING_SCREEN);
  };

  readonly openVideo = (video: ObservableGoVideo): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  /** A new learner who likes videos best picks the first one. */
  private readonly offerFirstVideos = (): void => {
    const { navigatorDelegate, rootStore } = this.screen;
    const { onboardingSettingStore, userStore } = rootStore;
    const getDistance = ({ difficulty }: ObservableGoVideo) =>
      Math.abs(difficulty - userStore.settings.level);
    // The server may not know the level yet, and saved ones are in the order of the last learner on this device.
    const shown = [...(this.model.highLightVideos.videoList?.values() ?? [])]
      .sort((one, other) => getDistance(one) - getDistance(other))
      .slice(0, FIRST_VIDEOS);
    runInAction(() => {
      onboardingSettingStore.onboardingSetting = {
        ...onboardingSettingStore.onboardingSetting,
        typeLearning: undefined,
        firstMaterial: undefined,
      };
    });
    navigatorDelegate.showLightBox(ScreenName.ONBOARDING_VIDEO_SCREEN, {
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
    this.screen.navigatorDelegate.push(ScreenName.COURSE_DETAIL_SCREEN, {
      courseMiniDetail,
      nameBack: browsingStrings.watch,
    });

  readonly openCollections = (): void => this.screen.navigatorDelegate.push(ScreenName.COURSE_OLD_SCREEN);

  /** The network store takes the answer. */
  readonly checkConnection = async (): Promise<void> => {
    await this.screen.eventBus.request(ActionType.NETWORK__CHECK_CONNECTION).catch(() => {});
  };

  readonly openList = (type: GoVideoListType, name: string): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, { type, name });

  readonly openCategory = (category: ObservableGoVideoByCategory): void =>
    this.screen.navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
      type: GoVideoListType.CATEGORY_ID,
      genre: category.id,
      displayName: getCategoryName(category),
    });

  /** What the learner wants to see. Nothing stands for everything. */
  private get topics(): readonly string[] {
    return this.screen.rootStore.userStore.settings.favoriteTopic;
  }

  private get levels(): readonly number[] {
    return this.screen.rootStore.userStore.settings.userFavoriteLevel;
  }

  /** The parts come side by side: one that fails does not cost the learner the others. */
  private load(): void {
    this.fetchVideoHighLightOnly();
    this.recentlyAdded.fetch(GoVideoListType.RECENTLY);
    void this.loadRows();
  }

  private fetchVideoHighLightOnly(): void {
    this.highLights.fetch(GoVideoListType.HIGH_LIGHT);
    void this.courses.fetchFeature();
  }

  private readonly loadRows = async (): Promise<void> => {
    const { videoByCategory } = this.model;
    const startedAt = Date.now();
    try {
      await fetchCategories(this.screen);
    } catch {
      runInAction(() => videoByCategory.fetchState.set(ActivityState.ERROR));
      return;
    }
    if (!(await this.rows.fetchByOption(this.topics, this.levels))) return;
    const duration = (Date.now() - startedAt) / 1000;
    RemoteLogger.logEvent("kest_material_load", { type: "video", duration });
    runInAction(() => {
      this.model.randomClips = shuffle(videoByCategory.clipArray).slice(0, RANDOM_CLIPS);
    });
  };
}
