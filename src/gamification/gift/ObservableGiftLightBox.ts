/*
 * Holds what the gift light box shows and how far the payment has come. The activity and the texts
 * are fixed at opening, while the amount and the three flags are observable, so a view can follow
 * them as they change.
 */
import { observable } from "mobx";
import type { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export interface GiftProps {
  coinActivity: CoinActivity;
  title: string;
  description: string;
  onClose?(): void;
  coin?: number;
  /** The coins were added before. */
  notCallApi?: boolean;
}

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
    // The opener's amount is stored even when it still has to be confirmed; startAnimation tells
    // the two cases apart.
    this.coin = coin;
    this.startAnimation = notCallApi;
  }
}
