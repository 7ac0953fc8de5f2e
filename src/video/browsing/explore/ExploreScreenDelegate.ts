import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { dataTopics, type NewsTopic } from "@/state/news/dataTopics";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { GoVideoListType } from "../GoVideoListType";
import { VideoRecommendDelegate } from "../lists/VideoRecommendDelegate";
import type { HistoryEntry } from "./getReadingHistory";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";
import { openNews } from "./openNews";

/** The favourites first, the one that was chosen last in front; the others keep their order. */
export const sortTopics = <Topic extends { id: string }>(
  topics: readonly Topic[],
  favorite: readonly string[],
): Topic[] => [...topics].sort((first, second) => favorite.indexOf(second.id) - favorite.indexOf(first.id));

const PAGE = 20;
const LATEST = 10;
const SUGGESTED = 3;

const getCategories = () => dataTopics.map((topic) => ({ ...topic, display_name: topic.title }));

/** Fills the reading feed, and opens what the learner reads. */
export class ExploreScreenDelegate {
  readonly recommendDelegate: VideoRecommendDelegate;
  private readonly news: FavoriteTopicReaderDelegate;
  private readonly latest: FavoriteTopicReaderDelegate;
  private readonly suggested: FavoriteTopicReaderDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly model: ObservableExploreFeed,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    this.recommendDelegate = new VideoRecommendDelegate(
      eventBus,
      model.videoRecommendState,
      navigatorDelegate,
    );
    this.news = new FavoriteTopicReaderDelegate(model.newsListState);
    this.latest = new FavoriteTopicReaderDelegate(model.latestListState);
    this.suggested = new FavoriteTopicReaderDelegate(model.suggestListState);
  }

  /** Called once, when the feed is shown for the first time. */
  readonly firstGet = (): void => {
    runInAction(() => {
      this.model.screenAppearedTimes = 1;
    });
    this.observer.reaction(() => [...this.topics, "", ...this.levels].join(), this.fetchAllLatestNew);
    this.refresh();
  };

  readonly refresh = (): void => {
    const [first] = dataTopics;
    if (first) void this.latest.fetchFavoriteTopic([first.alias], LATEST);
    const suggested = get("suggestReader");
    if (suggested.length > 0) void this.suggested.fetchFavoriteTopic(suggested, SUGGESTED);
    this.fetchAllLatestNew();
    this.recommendVideos();
  };

  readonly recommendVideos = (): void =>
    this.recommendDelegate.recommendVideos(undefined, this.stores.setStore.currentSet?.learningLanguageCode);

  get sortedTopics(): readonly NewsTopic[] {
    return sortTopics(dataTopics, this.topics);
  }

  readonly navigateToFilterScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      categories: getCategories(),
      selectedCategories: [...this.topics],
      selectedLevels: [...this.levels],
      onBack: this.onBackFilterScreen,
    });

  readonly onBackFilterScreen = (topics: readonly string[], levels: readonly number[]): void => {
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_FAVORITE_TOPIC_READER]: topics,
      [UserExtraDataName.USER_FAVORITE_LEVEL_READER]: levels.map(String),
    });
  };

  readonly goToReaderSearch = (news: ObservableNews): void => openNews(this.navigatorDelegate, news);

  /** Without a site the reader asks for an address. */
  readonly goToSearchFavoriteSite = (site?: object): void =>
    this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  readonly goToTopic = (topic: NewsTopic): void =>
    this.navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic });

  readonly goToTopics = (): void =>
    this.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, {
      categories: getCategories(),
      isNewsTopic: true,
    });

  readonly chooseTopics = (): void => {
    const favorite = this.topics;
    this.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, {
      categories: getCategories(),
      isNewsTopic: true,
      isEdit: true,
      favorite,
      onBack: (chosen) => {
        if (chosen.join() !== favorite.join()) this.onBackFilterScreen(chosen, this.levels);
      },
    });
  };

  readonly openHistoryEntry = ({ source, ...page }: HistoryEntry): void => {
    if (source) this.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, source);
    else this.goToSearchFavoriteSite(page);
  };

  readonly navigateToVideoInfoScreen = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  readonly navigateToVideoRecentlyScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, {
      type: GoVideoListType.WATCHED,
      name: strings.VideoMyRecently,
    });

  readonly navigateToTransReaderScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.TRANS_READER_SCREEN, {});

  readonly navigateToClipboard = (): void =>
    this.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {});

  readonly navigateToFavoriteSiteScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.FAVORITE_SITE_SCREEN);

  readonly navigateToVideoRecommendScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_RECOMMEND_SCREEN);

  readonly goToLibraryScreen = (): void => this.navigatorDelegate.push(ScreenName.LIBRARY_SCREEN);

  /** What the learner wants to read. Nothing stands for everything. */
  private get topics(): readonly string[] {
    return this.stores.userStore.settings.userFavoriteTopicReader;
  }

  private get levels(): readonly number[] {
    return this.stores.userStore.settings.userFavoriteLevelReader.map(Number);
  }

  private readonly fetchAllLatestNew = (): void =>
    void this.news.fetchNewsByCategory(this.topics, this.levels, PAGE);
}
