import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";

export class ObservableGoVideoListScreen extends ObservableScreen {
  readonly videoList = new ObservableGoVideoListState();
  readonly filter = new ObservableVideoFilter();
  @observable accessor isFilterOpen = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.GO_VIDEO_LIST_SCREEN);
  }
}
