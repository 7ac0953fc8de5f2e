/*
 * Holds the parameters of the gift light box, its observable state and the delegate that gets the
 * coins. The state starts from the opener's props; addCoin then either confirms the opener's
 * amount or asks for it over the event bus, and writes the outcome back for the view to redraw.
 * startAnimation marks the amount as final.
 */
import { observable, runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLevelByExp } from "@/core/tables/levelsExp";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";

export interface GiftProps {
  coinActivity: CoinActivity;
  title: string;
  description: string;
  onClose?(): void;
  coin?: number;
  /** The coins were added before. */
  notCallApi?: boolean;
}

/**
 * Merging into the shared interface ties this screen name to GiftProps for whatever is typed by
 * ScreenParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GIFT_LIGHT_BOX_SCREEN]: GiftProps;
  }
}

export class ObservableGiftLightBox extends ObservableScreen {
  readonly coinActivity: CoinActivity;
  readonly title: string;
  readonly description: string;
  @observable accessor coin: number;
  /** The amount is known, so the coins may come in. */
  @observable accessor startAnimation: boolean;
  @observable accessor isAdding = false;
  @observable accessor hasFailed = false;

  constructor({ coinActivity, title, description, coin = 0, notCallApi = false }: GiftProps) {
    super();
    this.coinActivity = coinActivity;
    this.title = title;
    this.description = description;
    this.coin = coin;
    // Coins added before need no request: coin 5 with notCallApi starts out ready to show 5.
    this.startAnimation = notCallApi;
  }
}

/** What the coin service pays when it is asked. Other gifts bring what their opener says. */
const PAID_ACTIVITIES: readonly CoinActivity[] = [
  CoinActivity.FILL_UP_PROFILE,
  CoinActivity.GET_STREAK,
  CoinActivity.LEVEL_UP,
  CoinActivity.RATE_APP,
  CoinActivity.VIEW_ADS,
];

export class GiftLightBoxScreenDelegate {
  constructor(private readonly screen: OpenScreen<GiftProps, ObservableGiftLightBox>) {}

  /** Asks for the coins of the activity. After a failure it can be asked again. */
  readonly addCoin = async (): Promise<void> => {
    const { eventBus, observableScreen, rootStore } = this.screen;
    const { coinActivity: activity, isAdding } = observableScreen;
    // Nothing is awaited between this check and setting isAdding, so two quick presses cannot both
    // send a request.
    if (isAdding) return;
    if (!PAID_ACTIVITIES.includes(activity)) {
      this.showCoin(observableScreen.coin);
      return;
    }
    // hasFailed is left as it is, so on a retry the failure stays visible until an answer comes.
    this.change({ isAdding: true });
    const keeper = new LearningStateKeeper(rootStore);
    const request: PayloadOf<ActionType.COIN__ADD> = { activity };
    // The level is worked out from the total points at the moment of asking, so a retry sends the
    // level reached by then.
    if (activity === CoinActivity.LEVEL_UP) request.level = getLevelByExp(keeper.state.totalPoint).id;
    // Nobody reviews twice, so the claim must outlast this gift.
    if (activity === CoinActivity.RATE_APP) keeper.keep({ isReviewUnpaid: true });
    // A rejected request becomes undefined and so takes the same path as an empty answer. That
    // path returns early, which leaves isReviewUnpaid set for a review that has not been paid.
    const answer = await eventBus.request(ActionType.COIN__ADD, request).catch(() => undefined);
    if (!answer) {
      this.change({ isAdding: false, hasFailed: true });
      return;
    }
    if (activity === CoinActivity.RATE_APP) keeper.keep({ isReviewUnpaid: false });
    if (activity === CoinActivity.FILL_UP_PROFILE)
      new LearningInfoDelegate(this.screen).updateCompletedProfile();
    // An answer without points counts as 0 and still ends the waiting.
    this.showCoin(answer.point ?? 0);
  };

  readonly closePopup = (): void =>
    this.screen.navigatorDelegate.dismissLightBox(this.screen.passedProps.onClose);

  /**
   * The amount and the flags change together, so an observer never sees startAnimation set with
   * the old amount.
   */
  private showCoin(coin: number): void {
    this.change({ coin, startAnimation: true, isAdding: false, hasFailed: false });
  }

  private change(changes: Partial<ObservableGiftLightBox>): void {
    // Object.assign goes through the setters of the observable accessors, and the action holds
    // reactions back until all the changes are written.
    runInAction(() => Object.assign(this.screen.observableScreen, changes));
  }
}
