import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";

/** What a search in the public library has found so far. */
export class ObservablePublicListState<Item> {
  /** Null until something was searched. */
  @observableRef accessor list: readonly Item[] | null = null;
  @observable accessor noMore = false;
  @observable accessor searchState = ActivityState.INACTIVE;
  @observable accessor isRefreshing = false;
}
