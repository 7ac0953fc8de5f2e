import type { CoinActivity } from "@/core/enums/CoinActivity";
import type { LearningService } from "../service/LearningService";

export interface AddCoinPayload {
  activity: CoinActivity;
  /** The level that was reached, for `CoinActivity.LEVEL_UP`: each is paid once. */
  level?: number;
  /** The day whose goal was reached, for `CoinActivity.GET_STREAK`: today, unless it is named. */
  dayNum?: string;
}

export const hasFailed = (answer: unknown) => Boolean((answer as { error?: unknown } | null)?.error);

/** What the coin service is asked. Of a failed history or purchase nothing is left but that it failed. */
export const coinQueries = {
  async getCoinHistoryQuery(service: LearningService): Promise<unknown> {
    const answer = await service.request("get", "coin/history");
    return hasFailed(answer) ? { error: true } : answer;
  },

  addCoinQuery: (service: LearningService, { activity, dayNum }: AddCoinPayload): Promise<unknown> =>
    service.request("post", "coin/add", { activity, dayNum }),

  levelUpQuery: (service: LearningService, { level }: AddCoinPayload): Promise<unknown> =>
    service.request("post", "coin/level-up", { level }),

  async buyStreakFreezeQuery(service: LearningService): Promise<unknown> {
    const answer = await service.request("post", "coin/buy-freeze");
    return hasFailed(answer) ? { error: true } : answer;
  },
};
