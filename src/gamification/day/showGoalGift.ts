import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { coinStrings } from "../coins/coinStrings";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";

/** Shows the coins that the daily goal has brought, once. `then` follows the gift, and runs at once without one. */
export function showGoalGift(
  { navigatorDelegate, rootStore }: Pick<ScreenTools, "navigatorDelegate" | "rootStore">,
  then?: () => void,
): void {
  const keeper = new LearningStateKeeper(rootStore);
  const { goalCoin } = keeper.state;
  if (goalCoin <= 0) {
    then?.();
    return;
  }
  keeper.keep({ goalCoin: 0 });
  navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
    coinActivity: CoinActivity.GET_STREAK,
    title: coinStrings.goalDone,
    description: coinStrings.goalGift,
    onClose: then,
    coin: goalCoin,
    notCallApi: true,
  });
}
