import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { mergeList } from "@/core/utils/mergeList";
import { ObservableNews } from "../content/ObservableNews";
import { getTopicsDetail } from "./getTopicsDetail";
import { newsLevels } from "./newsLevels";
import type { ObservableNewsListState } from "./ObservableNewsListState";

/** The seven levels of a learner on the three of the articles. */
const toNewsLevel = (level: number) => newsLevels[Math.min(Math.floor((level - 1) / 2), 2)] ?? newsLevels[0];

/** Pages the news of some topics into one list. */
export class FavoriteTopicReaderDelegate {
  /** Counts what was asked for: an answer for other topics comes too late. */
  private round = 0;

  constructor(private readonly newsListState: ObservableNewsListState) {}

  /** Pages count from 1; the first one replaces what is listed. */
  async fetchFavoriteTopic(aliases: readonly string[], page: number, limit: number): Promise<void> {
    const { newsListState } = this;
    this.round += 1;
    const { round } = this;
    const settle = (act: () => void) => {
      if (round === this.round) runInAction(act);
    };
    runInAction(() => newsListState.fetchState.set(ActivityState.ACTIVE));
    try {
      const news = await getTopicsDetail({ cateId: aliases, curPage: page, limit });
      settle(() => {
        newsListState.newsList = mergeList(
          page > 1 ? newsListState.newsList : null,
          news.map((article) => [article._id, new ObservableNews(article)]),
        );
        newsListState.noMore = news.length < limit;
        newsListState.fetchState.set(ActivityState.INACTIVE);
      });
    } catch {
      settle(() => newsListState.fetchState.set(ActivityState.ERROR));
    }
  }

  /** Whoever has chosen nothing gets what is written for learners. */
  getNewsByCategory(
    categories: readonly string[],
    levels: readonly number[],
    page: number,
    limit: number,
  ): Promise<void> {
    const chosen = [...new Set(levels.map(toNewsLevel)), ...categories];
    return this.fetchFavoriteTopic(chosen.length > 0 ? chosen : newsLevels, page, limit);
  }
}
