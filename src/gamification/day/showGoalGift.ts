/*
 * Takes the goal coins noted in the learning state and opens the gift light box with them, marked
 * as already added, so that the box asks the coin service for nothing.
 */
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { coinStrings } from "../coins/coinStrings";
import { LearningStateKeeper } from "../learning/LearningStateKeeper";

/** Shows the coins that the daily goal has brought, once. */
export function showGoalGift({
  navigatorDelegate,
  rootStore,
}: Pick<ScreenTools, "navigatorDelegate" | "rootStore">): void {
  const keeper = new LearningStateKeeper(rootStore);
  const { goalCoin } = keeper.state;
  if (goalCoin <= 0) return;
  // The amount is cleared before the box opens, so a later call finds 0 and returns, while the
  // local goalCoin still holds the number for the box.
  keeper.keep({ goalCoin: 0 });
  navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
    coinActivity: CoinActivity.GET_STREAK,
    title: coinStrings.goalDone,
    description: coinStrings.goalGift,
    coin: goalCoin,
    notCallApi: true,
  });
}
