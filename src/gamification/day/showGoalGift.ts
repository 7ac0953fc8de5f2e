import { CoinActivity } from "@/core/enums/CoinActivity";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { coinStrings } from "../coins/coinStrings";
import type { LearningStateKeeper } from "../learning/LearningStateKeeper";

/** Shows the coins that the daily goal has brought, once. `then` follows the gift, and runs at once without one. */
export function showGoalGift(
  keeper: LearningStateKeeper,
  dialogDelegate: DialogDelegate,
  then?: () => void,
): void {
  const { goalCoin } = keeper.state;
  if (goalCoin <= 0) {
    then?.();
    return;
  }
  keeper.keep({ goalCoin: 0 });
  const { goalDone, goalGift } = coinStrings;
  dialogDelegate.showGiftLightBox(CoinActivity.GET_STREAK, goalDone, goalGift, then, goalCoin, true);
}
