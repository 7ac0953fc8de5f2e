import type { ObservableNews } from "@/state/content/ObservableNews";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { openNews } from "@/video/browsing/explore/openNews";

export class ObservableTopicDetailScreen extends ObservableScreen {
  readonly newsListState = new ObservableNewsListState();
}

const LIMIT = 10;

/** Lists the news of one topic, page by page. */
export class TopicDetailScreenDelegate {
  private readonly news: FavoriteTopicReaderDelegate;

  constructor(
    state: ObservableNewsListState,
    private readonly alias: string,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "push">,
  ) {
    this.news = new FavoriteTopicReaderDelegate(state);
  }

  readonly fetchNewsList = (): void => void this.news.fetchFavoriteTopic([this.alias], LIMIT);

  readonly openHtml = (news: ObservableNews): void => openNews(this.navigatorDelegate, news);
}
