import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CoinHistory } from "../service/learningAnswers";

export class ObservableCheckinScreen extends ObservableScreen {
  /** The days of one cycle. */
  readonly renderArray: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  /** Today's place in the cycle. */
  @observable accessor currentDay = 0;
  @observable accessor loading = true;
  @observable accessor hasFailed = false;
  /** Today's coins are being fetched. */
  @observable accessor isCheckingIn = false;
  @observable accessor isCheckedIn: boolean;
  @observableRef accessor latestTransactions: CoinHistory["transactions"] = [];
  /** What each day brings, where the coin service tells. */
  @observableRef accessor coins: readonly number[] = [];
  /** The day whose coins have just come in. */
  @observable accessor indexAnimation: number | undefined;

  constructor(isCheckedIn: boolean) {
    super();
    this.isCheckedIn = isCheckedIn;
  }

  get maxDay(): number {
    return this.renderArray.length;
  }

  isDone(day: number): boolean {
    return day < this.currentDay || (day === this.currentDay && this.isCheckedIn);
  }
}
