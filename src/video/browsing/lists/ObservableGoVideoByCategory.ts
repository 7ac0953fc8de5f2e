import { computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { observableRecordOf } from "@/state/observableRecordOf";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";

/** A category of the video home with one page of its clips. */
export class ObservableGoVideoByCategory extends observableRecordOf<{
  displayName?: string | null;
  display_name: string;
  id: string;
  priority?: number | null;
  totalInDb?: number;
  type?: string | null;
  /** The clips themselves lie in a list that all categories share. */
  list: { _id: string }[];
  /** How many clips the server has. */
  total: number;
  more: boolean;
  /** The cursor of the next page; empty when there is none. */
  after: string;
}>() {}

/** Categories with the first of their clips. */
export class ObservableGoVideoByCategoryListState {
  @observableRef accessor videoList: ObservableMap<string, ObservableGoVideoByCategory> | null = null;
  /** The clips of all rows, by id. */
  @observableRef accessor clipsCaches: ObservableMap<string, ObservableGoVideo> | null = null;
  readonly fetchState = observable.box<ActivityState>(ActivityState.INACTIVE);

  @computed get videoListArray(): ObservableGoVideoByCategory[] {
    return [...(this.videoList?.values() ?? [])];
  }

  @computed get clipArray(): ObservableGoVideo[] {
    return [...(this.clipsCaches?.values() ?? [])];
  }
}
