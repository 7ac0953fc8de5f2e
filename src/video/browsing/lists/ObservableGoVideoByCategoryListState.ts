/*
 * Holds the rows of the video home and, apart from them, the clips that the rows name by id. Both
 * maps are null at first, and the computed getters offer them as arrays.
 */
import { computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoByCategory } from "./ObservableGoVideoByCategory";

/** Categories with the first of their clips. */
export class ObservableGoVideoByCategoryListState {
  @observableRef accessor videoList: ObservableMap<string, ObservableGoVideoByCategory> | null = null;
  /** The clips of all rows, by id. */
  @observableRef accessor clipsCaches: ObservableMap<string, ObservableGoVideo> | null = null;
  readonly fetchState = observable.box<ActivityState>(ActivityState.INACTIVE);

  /**
   * In the order of the map; null gives an empty array, so callers need no check.
   */
  @computed get videoListArray(): ObservableGoVideoByCategory[] {
    return [...(this.videoList?.values() ?? [])];
  }

  /**
   * A clip that stands in several rows comes once, as the map has one entry for each id.
   */
  @computed get clipArray(): ObservableGoVideo[] {
    return [...(this.clipsCaches?.values() ?? [])];
  }
}
