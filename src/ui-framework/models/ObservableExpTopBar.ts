import { observable } from "mobx";

interface Actions {
  onPressCheckIn?(): void;
  onPressCoin?(): void;
}

/** The bar of the main tabs: today's points, streak, coins and the day's check-in. */
export class ObservableExpTopBar {
  readonly kind = "exp";
  /** Of today, as the ring around their sign. */
  @observable accessor xp = 0;
  @observable accessor coin = 0;
  @observable accessor isCheckedIn = true;
  /** The share of today's goal that is done, from 0 to 100. */
  @observable accessor fillValue = 0;
  /** Days in a row; not shown before it is known. */
  @observable accessor streak: number | undefined;

  constructor(readonly actions: Actions = {}) {}
}
