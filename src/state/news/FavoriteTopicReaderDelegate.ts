import { ObservableNews } from "../content/ObservableNews";
import { getTopicsDetail } from "./getTopicsDetail";
import { newsLevels } from "./newsLevels";
import type { ObservableNewsListState } from "./ObservableNewsListState";

/** The seven levels of a learner on the three of the articles. */
const toNewsLevel = (level: number) => newsLevels[Math.min(Math.floor((level - 1) / 2), 2)] ?? newsLevels[0];

/** Pages the news of some topics into one list. */
export class FavoriteTopicReaderDelegate {
  constructor(private readonly newsListState: ObservableNewsListState) {}

  /** What is listed stays until the first page has arrived. */
  fetchFavoriteTopic(aliases: readonly string[], limit: number): Promise<void> {
    return this.newsListState.start(async ({ index }) => {
      const news = await getTopicsDetail({ cateId: aliases, curPage: index + 1, limit });
      return { items: news.map((article) => new ObservableNews(article)), noMore: news.length < limit };
    });
  }

  /** Whoever has chosen nothing gets what is written for learners. */
  getNewsByCategory(categories: readonly string[], levels: readonly number[], limit: number): Promise<void> {
    const chosen = [...new Set(levels.map(toNewsLevel)), ...categories];
    return this.fetchFavoriteTopic(chosen.length > 0 ? chosen : newsLevels, limit);
  }
}
