import { observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { ObservableScreenLayout } from "./ObservableScreenLayout";
import type { ObservableTopBar } from "./ObservableTopBar";

/** The base of every screen's model. */
export class ObservableScreen {
  // The container gives it these two as soon as it is built.
  componentId = "";
  screenName!: ScreenName;
  @observableRef accessor topBar: ObservableTopBar | null = null;
  @observable accessor screenState = ScreenState.UNMOUNTED;
  /** 0 by 0 until the screen is measured, just before it is drawn. */
  readonly screenLayout = new ObservableScreenLayout(0, 0);
}
