import { observable, observableRef } from "mobx";
import type { TopBarButtons } from "./ObservableTopBarButton";

export class ObservableTitleTopBar {
  readonly kind = "title";
  /** A function follows whatever it reads. */
  @observableRef accessor title: string | (() => string);
  @observableRef accessor leftButton: TopBarButtons;
  @observableRef accessor rightButton: TopBarButtons;
  @observable accessor showProgress: boolean | undefined;
  /** From 0 to 100. */
  @observable accessor fillValue: number | undefined;
  /** Names the title among the shared texts, so that it follows the display language. */
  @observable accessor keyTitle: string | undefined;
  @observable accessor noLargeView: boolean | undefined;

  constructor(
    title: string | (() => string),
    leftButton: TopBarButtons = null,
    rightButton: TopBarButtons = null,
    showProgress?: boolean,
    fillValue?: number,
    keyTitle?: string,
    noLargeView?: boolean,
  ) {
    this.title = title;
    this.leftButton = leftButton;
    this.rightButton = rightButton;
    this.showProgress = showProgress;
    this.fillValue = fillValue;
    this.keyTitle = keyTitle;
    this.noLargeView = noLargeView;
  }
}
