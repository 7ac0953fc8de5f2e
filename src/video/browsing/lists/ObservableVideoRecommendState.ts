/*
 * Holds proposed videos and the progress of their search, kept apart so that a list can stay
 * during a new one.
 */
import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";

export class ObservableVideoRecommendState {
  /** By id; null while nothing is loaded. */
  @observableRef accessor videoList: ReadonlyMap<string, ObservableVideoSet> | null = null;
  readonly searchState = observable.box<ActivityState>(ActivityState.INACTIVE);
}
