/*
 * Holds what the material tab is drawn from: the chosen tab, whether it is on screen, and both
 * feeds.
 */
import { observable } from "mobx";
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
  /**
   * Fields are initialised in order, so home has to come first: explore shares its watched videos.
   */
  readonly explore = new ObservableExploreFeed(this.home.watchedVideos);
  @observable accessor isAppeared = false;
  @observable accessor tabIndex: MaterialTab;

  constructor(tabIndex: MaterialTab) {
    super();
    this.tabIndex = tabIndex;
  }
}
