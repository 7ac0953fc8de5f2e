/*
 * Holds what the search screen observes: the typed text, whether the filters are open, the chosen
 * filters and the found videos.
 */
import { observable } from "mobx";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";

export class ObservableHomeSearchScreen extends ObservableScreen {
  @observable accessor text = "";
  @observable accessor isFilterOpen = false;
  readonly filter = new ObservableVideoFilter();
  readonly videoList = new ObservableGoVideoListState();

  /** Nothing has been asked for yet. */
  get isEmpty(): boolean {
    // Spaces alone do not count as text, but one chosen filter is enough.
    return !this.text.trim() && this.filter.isEmpty;
  }
}
