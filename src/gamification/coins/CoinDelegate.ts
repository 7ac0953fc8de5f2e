/*
 * Turns a screen's calls into requests on the event bus, and their outcome back into optional
 * callbacks. The earning methods differ in the activity and in what it is paid for, and meet in
 * `add`; buying a freeze, the history and the check-in send actions of their own. Nothing is
 * returned and no balance is kept here, so a caller learns the result through its callbacks alone.
 */
import { ActionType } from "@/core/actions/ActionType";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { EventBus } from "@/core/events/EventBus";
import type { BuyFreezeAnswer, CheckInAnswer, CoinAnswer, CoinHistory } from "../service/learningAnswers";
import type { AddCoinPayload } from "./coinQueries";

export interface AddCoinCallbacks {
  /**
   * Passed on as the request's `onProgress`, not called by the delegate itself.
   */
  onAdding?(): void;
  /** `point` is what was added: nothing for what has been paid before. */
  addCoinSucceeded?(answer: CoinAnswer): void;
  addCoinFailed?(): void;
}

interface BuyCallbacks {
  onBuying?(): void;
  onBuySucceeded?(answer: BuyFreezeAnswer): void;
  onBuyFailed?(): void;
}

interface Callbacks<Answer> {
  onStarted?(): void;
  onSucceeded?(answer: Answer): void;
  onFailed?(): void;
}

/** How a screen earns and spends coins. The balance itself is the current user's `coin`. */
export class CoinDelegate {
  constructor(private readonly eventBus: EventBus) {}

  readonly fillUpProfile = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.FILL_UP_PROFILE, callbacks);
  readonly rateApp = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.RATE_APP, callbacks);
  readonly viewAds = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.VIEW_ADS, callbacks);

  /** Each day's goal is paid once. */
  readonly addStreak = ({ dayNum, ...callbacks }: AddCoinCallbacks & { dayNum?: string }) =>
    this.add(CoinActivity.GET_STREAK, callbacks, { dayNum });

  /** Each level is paid once. */
  readonly levelUp = ({ level, ...callbacks }: AddCoinCallbacks & { level: number }) =>
    this.add(CoinActivity.LEVEL_UP, callbacks, { level });

  readonly buyFreezeStreak = ({ onBuying, onBuySucceeded, onBuyFailed }: BuyCallbacks): void => {
    this.eventBus
      .request(ActionType.COIN__BUY_FREEZE_STREAK, null, { onProgress: onBuying })
      .then(onBuySucceeded, () => onBuyFailed?.());
  };

  /**
   * The default `{}` lets a caller refresh the history without following the outcome.
   */
  readonly fetchCoinHistory = ({ onStarted, onSucceeded, onFailed }: Callbacks<CoinHistory> = {}): void => {
    this.eventBus
      .request(ActionType.COIN__GET_HISTORY, null, { onProgress: onStarted })
      .then(onSucceeded, () => onFailed?.());
  };

  readonly checkIn = ({ onStarted, onSucceeded, onFailed }: Callbacks<CheckInAnswer>): void => {
    this.eventBus
      .request(ActionType.COIN__CHECK_IN, null, { onProgress: onStarted })
      .then(onSucceeded, () => onFailed?.());
  };

  /**
   * `paidFor` is spread beside the activity and may be missing, as spreading undefined adds
   * nothing: `levelUp` with level 2 sends the activity and `level: 2`, `rateApp` the activity
   * alone.
   */
  private add(
    activity: CoinActivity,
    callbacks: AddCoinCallbacks,
    paidFor?: Omit<AddCoinPayload, "activity">,
  ): void {
    const { onAdding, addCoinSucceeded, addCoinFailed } = callbacks;
    // Both handlers go into one `then`, so an error thrown by the success callback is not reported
    // as a failed request. The arrow function also handles a rejection when no failure callback
    // was given.
    this.eventBus
      .request(ActionType.COIN__ADD, { activity, ...paidFor }, { onProgress: onAdding })
      .then(addCoinSucceeded, () => addCoinFailed?.());
  }
}
