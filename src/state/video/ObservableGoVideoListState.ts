import { type IObservableValue, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableGoVideo } from "./ObservableGoVideo";
import type { ObservableVideoSet } from "./ObservableVideoSet";

/** A paged list of videos of the catalogue. */
export class ObservableGoVideoListState {
  /** Null while nothing is loaded. */
  @observableRef accessor videoList: ObservableMap<string, ObservableGoVideo> | null = null;
  @observable accessor totalCount = 0;
  @observable accessor noMore = false;
  /** The server's cursor behind the last page; empty before the first one and for lists fetched whole. */
  @observable accessor lastCursor = "";
  /** The category whose results are shown by a search that was made category by category. */
  @observable accessor catId = "";
  @observable accessor categoriesFilterLayout: { catId: string; total: number }[] = [];
  readonly fetchState: IObservableValue<ActivityState> = observable.box<ActivityState>(
    ActivityState.INACTIVE,
  );
  readonly isRefreshing: IObservableValue<boolean> = observable.box(false);

  /** @param videoInfoList takes the watched videos as play lists show them, where a screen needs both. */
  constructor(readonly videoInfoList?: ObservableMap<string, ObservableVideoSet>) {}
}
