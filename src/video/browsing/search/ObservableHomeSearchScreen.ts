import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";

export class ObservableHomeSearchScreen extends ObservableScreen {
  @observable accessor text = "";
  @observable accessor isFilterOpen = false;
  readonly filter = new ObservableVideoFilter();
  readonly videoList = new ObservableGoVideoListState();

  constructor(componentId: string) {
    super(componentId, ScreenName.HOME_SEARCH_SCREEN);
  }

  /** Nothing has been asked for yet. */
  get isEmpty(): boolean {
    return !this.text.trim() && this.filter.isEmpty;
  }
}
