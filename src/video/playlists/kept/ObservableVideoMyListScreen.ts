/*
 * Holds the state behind the page of kept things: two video lists, the collections with their
 * loading state, and the chosen tab. Nothing is loaded here; the delegate fills it.
 */
import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/**
 * The map is shallow: MobX tracks which entries it has, and leaves the stored sets as they are.
 */
const createList = () =>
  new ObservableGoVideoListState(observable.map<string, ObservableVideoSet>(undefined, { deep: false }));

export class ObservableVideoMyListScreen extends ObservableScreen {
  readonly keptVideos = createList();
  readonly watchedVideos = createList();
  /** Null while they are not loaded. */
  @observableRef accessor courseList: readonly ObservableGoCourse[] | null = null;
  /**
   * Starts as active, so that a null list reads as still loading before the first answer.
   */
  @observable accessor courseState = ActivityState.ACTIVE;
  @observable accessor tab: "left" | "right" = "left";
}
