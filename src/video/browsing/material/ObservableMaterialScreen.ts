import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableExploreFeed } from "../explore/ObservableExploreFeed";
import { ObservableHomeFeed } from "../home/ObservableHomeFeed";

/** The feeds by their position. */
export enum MaterialTab {
  WATCH,
  READ,
}

export class ObservableMaterialScreen extends ObservableScreen {
  readonly home = new ObservableHomeFeed();
  readonly explore = new ObservableExploreFeed(this.home.watchedVideos);
  @observable accessor isAppeared = false;
  @observable accessor tabIndex: MaterialTab;

  constructor(componentId: string, tabIndex: MaterialTab) {
    super(componentId, ScreenName.MATERIAL_SCREEN);
    this.tabIndex = tabIndex;
  }
}
