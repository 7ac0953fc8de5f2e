/*
 * Keeps the state of the check-in page and the two requests that change it. Fetching the history
 * fills in the day, the amounts and the transactions; checking in marks today as done at once and
 * then fetches the history again. The delegate writes through one helper, so that each set of
 * changes arrives together.
 */
import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { coinStrings } from "../coins/coinStrings";
import type { CoinHistory } from "../service/learningAnswers";

export class ObservableCheckinScreen extends ObservableScreen {
  /** The days of one cycle. */
  readonly renderArray: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  /** Today's place in the cycle. */
  @observable accessor currentDay = 0;
  /**
   * True from the start and false after the first fetch. The failure branch relies on this to tell
   * a first load from a refresh.
   */
  @observable accessor loading = true;
  @observable accessor hasFailed = false;
  /** Today's coins are being fetched. */
  @observable accessor isCheckingIn = false;
  @observable accessor isCheckedIn: boolean;
  /**
   * Replaced as a whole by each fetch and not changed in place.
   */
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

  /**
   * Days before today count as done whether or not coins were fetched on them. With currentDay 3
   * and no check-in yet, 0 to 2 are done and 3 isn't.
   */
  isDone(day: number): boolean {
    return day < this.currentDay || (day === this.currentDay && this.isCheckedIn);
  }
}

export class CheckinScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableCheckinScreen>) {}

  readonly fetchCoinHistory = async (): Promise<void> => {
    const { eventBus, observableScreen } = this.screen;
    // Just a retry after a failure goes back to the loading view; a refresh keeps the page in
    // place. If the request fails, hasFailed takes the value that loading had before the change,
    // so a failed refresh doesn't bring up the error view.
    if (observableScreen.hasFailed) this.change({ hasFailed: false, loading: true });
    try {
      const history = await eventBus.request(ActionType.COIN__GET_HISTORY);
      // The day is brought into the cycle of ten, so 23 becomes 23 % 10 = 3. Without amounts in
      // the answer the list is empty.
      this.change({
        loading: false,
        currentDay: history.currentDay % observableScreen.maxDay,
        isCheckedIn: history.checkedIn,
        latestTransactions: history.transactions,
        coins: history.checkInCoins ?? [],
      });
    } catch {
      // What is shown already stays.
      this.change({ loading: false, hasFailed: observableScreen.loading });
    }
  };

  readonly checkIn = async (): Promise<void> => {
    const { eventBus, observableScreen } = this.screen;
    const { isCheckingIn, isCheckedIn, latestTransactions } = observableScreen;
    // A second press during the request or after a success sends nothing.
    if (isCheckingIn || isCheckedIn) return;
    // Judged by the history from before this check-in, as the fetch below will bring a newer one.
    const isFirst = !latestTransactions.some(({ activity }) => activity === "check_in");
    this.change({ isCheckingIn: true });
    // A failed request turns into undefined, so it ends in the same branch as an empty answer, and
    // the button is freed for another try.
    const answer = await eventBus.request(ActionType.COIN__CHECK_IN).catch(() => undefined);
    if (!answer) {
      this.change({ isCheckingIn: false });
      showToast(coinStrings.checkInFailed);
      return;
    }
    soundEffects.playGoodReward();
    // Taken before the new fetch, which may set another currentDay.
    const { currentDay: indexAnimation } = observableScreen;
    this.change({ isCheckingIn: false, isCheckedIn: true, indexAnimation });
    // Not waited for: the fetch handles its own failure, and the explanation below needn't wait
    // for it.
    void this.fetchCoinHistory();
    // An answer without points counts as 0, and then there is nothing to explain.
    const { point = 0 } = answer;
    if (isFirst && point > 0) this.explainCoins(point);
  };

  private explainCoins(point: number): void {
    const { navigatorDelegate } = this.screen;
    const learnMore = () => navigatorDelegate.push(ScreenName.HOW_TO_USE_COIN);
    const earnCoin = () => navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN);
    navigatorDelegate.showLightBox(ScreenName.LEARN_COIN_SCREEN, { point, learnMore, earnCoin });
  }

  /**
   * Assigning goes through the setters of the observables, and the action holds back reactions
   * until all the fields are set.
   */
  private change(changes: Partial<ObservableCheckinScreen>): void {
    runInAction(() => Object.assign(this.screen.observableScreen, changes));
  }
}
