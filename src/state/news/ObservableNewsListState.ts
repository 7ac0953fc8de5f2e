import { computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNews } from "../content/ObservableNews";

export class ObservableNewsListState {
  /** By id; null while nothing is loaded. */
  @observableRef accessor newsList: ObservableMap<string, ObservableNews> | null = null;
  @observable accessor noMore = false;
  readonly fetchState = observable.box<ActivityState>(ActivityState.INACTIVE);

  @computed get newsListArray(): ObservableNews[] {
    return [...(this.newsList?.values() ?? [])];
  }
}
