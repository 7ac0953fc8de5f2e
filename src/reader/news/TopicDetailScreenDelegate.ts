/*
 * Holds the list state of a topic's news and the delegate that has it loaded. The constructor
 * gives that state to a reader, and fetchNewsList later asks the reader for the topic's news.
 */
import type { ObservableNews } from "@/state/content/ObservableNews";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { openNews } from "@/video/browsing/explore/openNews";

export class ObservableTopicDetailScreen extends ObservableScreen {
  /**
   * Must stay the same object, because the reader gets it once, in the constructor.
   */
  readonly newsListState = new ObservableNewsListState();
}

const LIMIT = 10;

/** Lists the news of one topic, page by page. */
export class TopicDetailScreenDelegate {
  private readonly news: FavoriteTopicReaderDelegate;

  constructor(private readonly screen: OpenScreen<{ topic: { id: string } }, ObservableTopicDetailScreen>) {
    this.news = new FavoriteTopicReaderDelegate(screen.observableScreen.newsListState);
  }

  /**
   * The reader takes a list of topic ids, so the single id is wrapped in one.
   */
  readonly fetchNewsList = (): void =>
    void this.news.fetchFavoriteTopic([this.screen.passedProps.topic.id], LIMIT);

  readonly openHtml = (news: ObservableNews): void => openNews(this.screen.navigatorDelegate, news);
}
