import { observable } from "mobx";
import { ObservableNewsListState } from "@/state/news/ObservableNewsListState";
import { ObservableVideoRecommendState } from "../lists/ObservableVideoRecommendState";

/** What the reading feed of the Material tab shows. */
export class ObservableExploreFeed {
  readonly newsListState = new ObservableNewsListState();
  /** Articles that the editors point to. */
  readonly suggestListState = new ObservableNewsListState();
  readonly videoRecommendState = new ObservableVideoRecommendState();
  @observable accessor screenAppearedTimes = 0;
}
