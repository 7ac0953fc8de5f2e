import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { dataTopics, type NewsTopic } from "@/state/news/dataTopics";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { modalStyles } from "@/ui-framework/styles/modalStyles";
import { VideoRecommendDelegate } from "../lists/VideoRecommendDelegate";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";
import { openNews } from "./openNews";

const PAGE = 20;
const SUGGESTED = 3;

/** Fills the reading feed, and opens what the learner reads. */
export class ExploreScreenDelegate {
  readonly recommendDelegate: VideoRecommendDelegate;
  private readonly news: FavoriteTopicReaderDelegate;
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
    this.suggested = new FavoriteTopicReaderDelegate(model.suggestListState);
  }

  /** Called once, when the feed is shown for the first time. */
  readonly firstGet = (): void => {
    runInAction(() => {
      this.model.screenAppearedTimes = 1;
    });
    this.observer.reaction(() => [...this.topics, "", ...this.levels].join(), this.getAllLatestNew);
    this.refresh();
  };

  readonly refresh = (): void => {
    this.getAllLatestNew();
    this.recommendDelegate.recommendVideos(undefined, this.stores.setStore.currentSet?.learningLanguageCode);
    const suggested = get("suggestReader");
    if (suggested.length > 0) void this.suggested.fetchFavoriteTopic(suggested, SUGGESTED);
  };

  readonly navigateToFilterScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      categories: dataTopics.map(({ id, title }) => ({ id, display_name: title })),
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
      categories: dataTopics.map((topic) => ({ ...topic, display_name: topic.title })),
      isNewsTopic: true,
    });

  readonly navigateToTranslateScreen = (): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.TRANSLATE_SCREEN,
      {},
      modalStyles.getLightBoxScreenStyles(),
    );

  readonly navigateToTransReaderScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.TRANS_READER_SCREEN, {});

  readonly navigateToClipboard = (): void =>
    this.navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, {});

  readonly navigateToScan = (): void => this.navigatorDelegate.push(ScreenName.SCAN_READER_SCREEN);

  readonly navigateToFavoriteSiteScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.FAVORITE_SITE_SCREEN);

  readonly navigateToVideoRecommendScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_RECOMMEND_SCREEN);

  readonly goToLibraryScreen = (): void => this.navigatorDelegate.push(ScreenName.LIBRARY_SCREEN);

  /** What the learner wants to read. Nothing stands for everything. */
  private get topics(): readonly string[] {
    return this.read(UserExtraDataName.USER_FAVORITE_TOPIC_READER);
  }

  private get levels(): readonly number[] {
    return this.read(UserExtraDataName.USER_FAVORITE_LEVEL_READER).map(Number);
  }

  private read(name: UserExtraDataName): readonly string[] {
    return (this.stores.userStore.currentUser?.getSetting(name) ?? []) as string[];
  }

  private readonly getAllLatestNew = (): void =>
    void this.news.getNewsByCategory(this.topics, this.levels, PAGE);
}
