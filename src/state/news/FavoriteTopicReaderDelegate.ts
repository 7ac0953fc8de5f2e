import { ObservableNews } from "../content/ObservableNews";
import { getTopicsDetail } from "./getTopicsDetail";
import { newsLevels, toNewsLevel } from "./newsLevels";
import type { ObservableNewsListState } from "./ObservableNewsListState";

/** Pages the news of some topics into one list. */
export class FavoriteTopicReaderDelegate {
  constructor(private readonly newsListState: ObservableNewsListState) {}

  /** What is listed stays until the first page has arrived. */
  fetchFavoriteTopic(aliases: readonly string[], limit: number): Promise<void> {
    const { newsListState } = this;
    const fetchPage = async (curPage: number) => {
      const { news, isLast } = await getTopicsDetail({ cateId: aliases, curPage, limit });
      return {
        items: news.map((article) => new ObservableNews(article)),
        noMore: isLast,
        cursor: curPage + 1,
      };
    };
    const isKnown = ({ _id }: ObservableNews) => newsListState.byKey?.has(_id);
    return newsListState.start<number>(async ({ index, cursor = 0 }) => {
      const page = await fetchPage(cursor);
      if (index === 0 || page.noMore || !page.items.every(isKnown)) return page;
      // A service that counts from 1 answers the pages 0 and 1 alike. One that repeats itself again has no more.
      const next = await fetchPage(page.cursor);
      return { ...next, noMore: next.noMore || next.items.every(isKnown) };
    });
  }

  /** Whoever has chosen nothing gets what is written for learners. */
  fetchNewsByCategory(
    categories: readonly string[],
    levels: readonly number[],
    limit: number,
  ): Promise<void> {
    const chosen = [...new Set(levels.map(toNewsLevel)), ...categories];
    return this.fetchFavoriteTopic(chosen.length > 0 ? chosen : newsLevels, limit);
  }
}
