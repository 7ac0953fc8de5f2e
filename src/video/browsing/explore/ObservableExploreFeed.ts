import { observable } from "mobx";
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { ObservableVideoRecommendState } from "../lists/VideoRecommendDelegate";

/** What the reading feed of the Material tab shows. */
export class ObservableExploreFeed {
  /** Articles of the learner's topics and levels. */
  readonly newsListState = new ObservableNewsListState();
  /** The newest articles, whatever the learner has chosen. */
  readonly latestListState = new ObservableNewsListState();
  /** Articles that the editors point to. */
  readonly suggestListState = new ObservableNewsListState();
  readonly videoRecommendState = new ObservableVideoRecommendState();
  @observable accessor screenAppearedTimes = 0;

  /** @param videoListState the videos that the learner watched last. */
  constructor(readonly videoListState: ObservableGoVideoListState) {}
}
