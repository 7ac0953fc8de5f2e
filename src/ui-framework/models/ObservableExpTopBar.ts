import { observable, observableRef } from "mobx";
import type { TopBarButtons } from "./ObservableTopBarButton";

/** The bar of the main tabs: points, streak, coins and the day's check-in. */
export class ObservableExpTopBar {
  readonly kind = "exp";
  @observable accessor title: string;
  @observable accessor xp: number;
  @observable accessor coin: number;
  @observableRef accessor leftButton: TopBarButtons;
  @observableRef accessor rightButton: TopBarButtons;
  @observable accessor isCheckedIn: boolean;
  /** The share of today's goal that is done, from 0 to 100. */
  @observable accessor fillValue = 0;
  /** Days in a row; not shown before it is known. */
  @observable accessor streak: number | undefined;

  constructor(
    title: string,
    xp: number,
    coin: number,
    leftButton: TopBarButtons,
    rightButton: TopBarButtons,
    isCheckedIn: boolean,
    readonly onPressCheckIn?: () => void,
    readonly onPressCoin?: () => void,
  ) {
    this.title = title;
    this.xp = xp;
    this.coin = coin;
    this.leftButton = leftButton;
    this.rightButton = rightButton;
    this.isCheckedIn = isCheckedIn;
  }
}
