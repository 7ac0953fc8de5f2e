/*
 * Starts the loads that fill the feed's lists and pushes the screens that the feed leads to.
 * Topics and levels are read from the user's settings at each use; the filter and topic screens
 * hand their choice back through a callback that saves it. Saving starts no load itself: the
 * reaction set up in firstGet fetches the articles again once the settings differ. So firstGet has
 * to run before a changed choice can reach the list.
 */
import { runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { levels } from "@/core/tables/levels";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { dataTopics, type NewsTopic } from "@/state/news/dataTopics";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import { isNewsLevel, toNewsLevel } from "@/state/news/newsLevels";
import { saveChoice } from "@/state/settings/saveChoice";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { browsingStrings } from "../browsingStrings";
import { GoVideoListType } from "../lists/GoVideoDelegate";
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

/**
 * Repeats the title as display_name for the screens that take categories, on copies, so dataTopics
 * itself stays as it is.
 */
const getCategories = () => dataTopics.map((topic) => ({ ...topic, display_name: topic.title }));

/** Fills the reading feed, and opens what the learner reads. */
export class ExploreScreenDelegate {
  readonly recommendDelegate: VideoRecommendDelegate;
  private readonly news: FavoriteTopicReaderDelegate;
  private readonly latest: FavoriteTopicReaderDelegate;
  private readonly suggested: FavoriteTopicReaderDelegate;

  constructor(
    private readonly screen: ScreenTools,
    private readonly model: ObservableExploreFeed,
  ) {
    this.recommendDelegate = new VideoRecommendDelegate(screen, model.videoRecommendState);
    // Every reader gets a list state of its own, so the three article loads don't write over each
    // other's results.
    this.news = new FavoriteTopicReaderDelegate(model.newsListState);
    this.latest = new FavoriteTopicReaderDelegate(model.latestListState);
    this.suggested = new FavoriteTopicReaderDelegate(model.suggestListState);
  }

  /** Called once, when the feed is shown for the first time. */
  readonly firstGet = (): void => {
    runInAction(() => {
      this.model.screenAppearedTimes = 1;
    });
    // Compares by value: the getters build new arrays at each read, so the arrays themselves would
    // always look changed. The empty entry marks where topics end, as topics a and b with level 2
    // give "a,b,,2". A second call of firstGet would add a second reaction, and each change would
    // then fetch twice.
    this.screen.observer.reaction(() => [...this.topics, "", ...this.levels].join(), this.fetchAllLatestNew);
    // Does the first load at once, without waiting for a change of topics or levels.
    this.refresh();
  };

  /**
   * Starts its loads side by side and waits for none, so the lists may fill in any order.
   */
  readonly refresh = (): void => {
    // Goes by the level in the learner's settings, not by the levels picked in the filter, and
    // passes it where a topic would stand.
    void this.latest.fetchFavoriteTopic([toNewsLevel(this.settings.level)], LATEST);
    const suggested = get("suggestReader");
    // With nothing suggested no request is made, and suggestListState keeps what it had.
    if (suggested.length > 0) void this.suggested.fetchFavoriteTopic(suggested, SUGGESTED);
    this.fetchAllLatestNew();
    this.recommendVideos();
  };

  readonly recommendVideos = (): void => void this.recommendDelegate.recommendVideos();

  /**
   * With favourites a and b, the topics x, a, b get the indexes -1, 0, 1 and come out as b, a, x.
   * The screen gives its blocks to the first topics with a fitting article, so this order decides
   * which they are.
   */
  get sortedTopics(): readonly NewsTopic[] {
    return sortTopics(dataTopics, this.topics);
  }

  /** The learner sees only some topics or levels. */
  get isFiltered(): boolean {
    return this.topics.length + this.levels.length > 0;
  }

  readonly navigateToFilterScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.MATERIAL_FILTER_SCREEN, {
      title: browsingStrings.filterArticles,
      categories: getCategories(),
      selectedCategories: [...this.topics],
      selectedLevels: [...this.levels],
      onBack: this.onBackFilterScreen,
    });

  /**
   * Writes both settings together, so a caller that changes only one must pass the present value
   * of the other. Levels are stored as strings, the form in which the levels getter looks them up.
   */
  readonly onBackFilterScreen = (topics: readonly string[], levels: readonly number[]): void => {
    void saveChoice(this.screen, {
      [UserExtraDataName.USER_FAVORITE_TOPIC_READER]: topics,
      [UserExtraDataName.USER_FAVORITE_LEVEL_READER]: levels.map(String),
    });
  };

  readonly goToReaderSearch = (news: ObservableNews): void => openNews(this.screen.navigatorDelegate, news);

  /** Without a site the reader asks for an address. */
  readonly goToSearchFavoriteSite = (site?: object): void =>
    this.screen.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  readonly goToTopic = (topic: NewsTopic): void =>
    this.screen.navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic });

  readonly goToTopics = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, {
      categories: getCategories(),
      isNewsTopic: true,
    });

  readonly chooseTopics = (): void => {
    // Kept from the moment of opening, so that onBack compares with what the learner started from.
    const favorite = this.topics;
    this.screen.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, {
      categories: getCategories(),
      isNewsTopic: true,
      isEdit: true,
      favorite,
      onBack: (chosen) => {
        // Order counts: a, b turned into b, a is saved too, because sortTopics puts the last one
        // in front. An unchanged choice writes nothing.
        if (chosen.join() !== favorite.join()) this.onBackFilterScreen(chosen, this.levels);
      },
    });
  };

  readonly openHistoryEntry = ({ source, ...page }: HistoryEntry): void => {
    // An entry with a source opens as a text in the clipboard reader; one without goes to the
    // reader as a site, made of its remaining fields.
    if (source) this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, source);
    else this.goToSearchFavoriteSite(page);
  };

  readonly navigateToVideoInfoScreen = (video: ObservableGoVideo): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  readonly navigateToVideoRecentlyScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_LIST_SETTING_SCREEN, {
      type: GoVideoListType.WATCHED,
      name: strings.VideoMyRecently,
    });

  readonly navigateToTransReaderScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.TRANS_READER_SCREEN, {});

  readonly navigateToClipboard = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {});

  readonly navigateToFavoriteSiteScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.FAVORITE_SITE_SCREEN);

  readonly navigateToVideoRecommendScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_RECOMMEND_SCREEN);

  readonly goToLibraryScreen = (): void => this.screen.navigatorDelegate.push(ScreenName.LIBRARY_SCREEN);

  /** What the learner wants to read. Nothing stands for everything. */
  private get topics(): readonly string[] {
    // Level names are dropped here and picked up by the levels getter, so a level stored among the
    // topics is neither fetched as a topic nor counted twice in isFiltered.
    return this.settings.userFavoriteTopicReader.filter((topic) => !isNewsLevel(topic));
  }

  /** Some have chosen levels among their topics, when these were offered there. */
  private get levels(): readonly number[] {
    const { userFavoriteLevelReader: chosen, userFavoriteTopicReader: topics } = this.settings;
    // Filtering the table gives its order and each id once, even if both settings name it. With
    // ids 1, 2, 3 in the table, "2" chosen and the name of level 3 among the topics, the result is
    // 2, 3.
    return levels
      .map(({ id }) => id)
      .filter((id) => chosen.includes(String(id)) || topics.includes(toNewsLevel(id)));
  }

  /**
   * Looked up at each access, so the reaction tracks the current settings and later fetches see a
   * new choice.
   */
  private get settings() {
    return this.screen.rootStore.userStore.settings;
  }

  /**
   * An arrow property keeps its this when it is handed to the reaction as a bare function.
   */
  private readonly fetchAllLatestNew = (): void =>
    void this.news.fetchNewsByCategory(this.topics, this.levels, PAGE);
}
