import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { BuyFreezeAnswer, CheckInAnswer, CoinAnswer, CoinHistory } from "../service/learningAnswers";

export interface AddCoinCallbacks {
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
  readonly addStreak = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.GET_STREAK, callbacks);
  readonly rateApp = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.RATE_APP, callbacks);
  readonly viewAds = (callbacks: AddCoinCallbacks) => this.add(CoinActivity.VIEW_ADS, callbacks);

  /** Each level is paid once. */
  readonly levelUp = ({ level, ...callbacks }: AddCoinCallbacks & { level: number }) =>
    this.add(CoinActivity.LEVEL_UP, callbacks, level);

  readonly buyFreezeStreak = ({ onBuying, onBuySucceeded, onBuyFailed }: BuyCallbacks): void =>
    this.request<BuyFreezeAnswer>(ActionType.COIN__BUY_FREEZE_STREAK, ActionType.COIN__BUYING_FREEZE_STREAK, {
      onStarted: onBuying,
      onSucceeded: onBuySucceeded,
      onFailed: onBuyFailed,
    });

  readonly getCoinHistory = (callbacks: Callbacks<CoinHistory> = {}): void =>
    this.request(ActionType.COIN__GET_HISTORY, ActionType.COIN__GETTING_HISTORY, callbacks);

  readonly checkIn = (callbacks: Callbacks<CheckInAnswer>): void =>
    this.request(ActionType.COIN__CHECK_IN, ActionType.COIN__CHECKING_IN, callbacks);

  private add(activity: CoinActivity, callbacks: AddCoinCallbacks, level?: number): void {
    const { onAdding, addCoinSucceeded, addCoinFailed } = callbacks;
    this.request<CoinAnswer>(
      ActionType.COIN__ADD,
      ActionType.COIN__ADDING,
      { onStarted: onAdding, onSucceeded: addCoinSucceeded, onFailed: addCoinFailed },
      { activity, level },
    );
  }

  private request<Answer>(
    type: ActionType,
    progress: ActionType,
    { onStarted, onSucceeded, onFailed }: Callbacks<Answer>,
    payload: object | null = null,
  ): void {
    this.eventBus.pubsub(
      createAction(type, payload),
      group(
        on(progress, () => onStarted?.()),
        once<Answer>(`${type}_SUCCEEDED` as ActionType, (answer) => onSucceeded?.(answer)),
        once(`${type}_FAILED` as ActionType, () => onFailed?.()),
      ),
    );
  }
}
