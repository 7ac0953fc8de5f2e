import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { FavoriteTopicReaderDelegate } from "@/state/news/FavoriteTopicReaderDelegate";
import type { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openNews } from "@/video/browsing/explore/openNews";

const LIMIT = 10;

/** Lists the news of one topic, page by page. */
export class TopicDetailScreenDelegate {
  private readonly news: FavoriteTopicReaderDelegate;
  /** The last one that was asked for. */
  private page = 1;

  constructor(
    private readonly state: ObservableNewsListState,
    private readonly alias: string,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "push">,
  ) {
    this.news = new FavoriteTopicReaderDelegate(state);
  }

  readonly getNewsList = (): void => {
    this.page = 1;
    this.load();
  };

  /** The next page, when there is one and none is on its way. */
  readonly getFetchData = (): void => {
    const { noMore, newsList, fetchState } = this.state;
    if (noMore || !newsList || fetchState.get() !== ActivityState.INACTIVE) return;
    this.page += 1;
    this.load();
  };

  /** Asks again for the page that did not come. */
  readonly load = (): void => void this.news.fetchFavoriteTopic([this.alias], this.page, LIMIT);

  readonly openHtml = (news: ObservableNews): void => openNews(this.navigatorDelegate, news);
}
