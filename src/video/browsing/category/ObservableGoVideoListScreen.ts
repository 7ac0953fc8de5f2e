import { computed, observable, observableRef } from "mobx";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";
import { getViewStatus } from "../lists/getViewStatus";

export class ObservableGoVideoListScreen extends ObservableScreen {
  readonly videoList = new ObservableGoVideoListState();
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  readonly filter = new ObservableVideoFilter();
  @observable accessor isFilterOpen = false;
  /** How many videos there are, by level; undefined while that is not known. */
  @observableRef accessor totals: Readonly<Record<number, number>> | undefined;

  /** Those of the chosen viewing statuses. Null while none is found and some may still come. */
  @computed get shownVideos(): readonly ObservableGoVideo[] | null {
    const { items, noMore } = this.videoList;
    const { statuses } = this.filter;
    if (!items || statuses.length === 0) return items;
    const shown = items.filter(({ _id }) =>
      statuses.includes(getViewStatus(this.watchedVideos.videoInfoList, _id)),
    );
    return shown.length > 0 || noMore ? shown : null;
  }
}
