import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { convertnewsToFavoriteSite } from "@/state/content/convertnewsToFavoriteSite";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { dataTopics, type NewsTopic } from "@/state/news/dataTopics";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { isScreenAvailable } from "@/ui-framework/registration/isScreenAvailable";
import { modalStyles } from "@/ui-framework/styles/modalStyles";
import { VideoRecommendDelegate } from "../lists/VideoRecommendDelegate";
import { canReadInside } from "./canReadInside";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";

const PAGE = 20;
const SUGGESTED = 3;

/** Fills the reading feed, and opens what the learner reads. */
export class ExploreScreenDelegate {
  readonly recommendDelegate: VideoRecommendDelegate;
  private readonly news: FavoriteTopicReaderDelegate;
  private readonly suggested: FavoriteTopicReaderDelegate;
  private page = 1;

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
    if (suggested.length > 0) void this.suggested.fetchFavoriteTopic(suggested, 1, SUGGESTED);
  };

  readonly getMoreNews = (): void => {
    const { noMore, newsList, fetchState } = this.model.newsListState;
    if (noMore || !newsList || fetchState.get() !== ActivityState.INACTIVE) return;
    this.page += 1;
    this.loadPage();
  };

  readonly navigateToFilterScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      categories: dataTopics.map(({ id, title }) => ({ id, display_name: title })),
      selectedCategories: [...this.topics],
      selectedLevels: [...this.levels],
      onBack: this.onBackFilterScreen,
    });

  readonly onBackFilterScreen = (topics: readonly string[], levels: readonly number[]): void => {
    const extraData = [
      { dataName: UserExtraDataName.USER_FAVORITE_TOPIC_READER, dataValue: topics },
      { dataName: UserExtraDataName.USER_FAVORITE_LEVEL_READER, dataValue: levels },
    ];
    this.eventBus.publish(createAction(ActionType.USER__EDIT, { user: { extraData } }));
  };

  readonly goToReaderSearch = (news: ObservableNews): void => {
    const { _id, publishedAt, title, url, urlToImage, content } = news;
    if (!isScreenAvailable(ScreenName.READER_SEARCH_SCREEN)) {
      this.navigatorDelegate.push(ScreenName.BROWSER_SCREEN, { link: url, screenTitle: title });
      return;
    }
    const isShowArticle = canReadInside(news);
    const article = { id: _id, createdAt: publishedAt, updatedAt: publishedAt, title, url, content };
    this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, {
      site: convertnewsToFavoriteSite(news),
      isShowArticle,
      ...(isShowArticle && { topicContent: { ...article, image: urlToImage } }),
    });
  };

  /** Without a site the reader asks for an address. */
  readonly goToSearchFavoriteSite = (site?: object): void =>
    this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  readonly goToTopic = (topic: NewsTopic): void =>
    this.navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic });

  readonly navigateToTranslateScreen = (): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.TRANSLATE_SCREEN,
      {},
      modalStyles.getLightBoxScreenStyles(),
    );

  readonly navigateToClipboard = (): void =>
    this.navigatorDelegate.push(ScreenName.CLIP_BOARD_REDADER_SCREEN, {});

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
    return this.read(UserExtraDataName.USER_FAVORITE_LEVEL_READER);
  }

  private read<Item>(name: UserExtraDataName): readonly Item[] {
    return (this.stores.userStore.currentUser?.getSetting(name) ?? []) as Item[];
  }

  private readonly getAllLatestNew = (): void => {
    this.page = 1;
    this.loadPage();
  };

  private loadPage(): void {
    void this.news.getNewsByCategory(this.topics, this.levels, this.page, PAGE);
  }
}
