import { observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { ObservableScreenLayout } from "./ObservableScreenLayout";
import type { ObservableTopBar } from "./ObservableTopBar";
import { registerDevStore } from "./registerDevStore";

/** The base of every screen's model. */
export class ObservableScreen {
  readonly componentId: string;
  @observable accessor screenName: ScreenName;
  @observableRef accessor topBar: ObservableTopBar | null;
  @observable accessor screenState = ScreenState.UNMOUNTED;
  /** 0 by 0 until the screen is measured, just before it is drawn. */
  @observableRef accessor screenLayout: ObservableScreenLayout;
  constructor(
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null = null,
    screenLayout = new ObservableScreenLayout(0, 0),
  ) {
    this.componentId = componentId;
    this.screenName = screenName;
    this.topBar = topBar;
    this.screenLayout = screenLayout;
    registerDevStore(screenName, this);
  }
}
