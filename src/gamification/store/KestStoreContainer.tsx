/*
 * Puts the coin store together from a freeze item and a button that leads to the ways of getting
 * coins. The model and the delegate are handed to the item, which also gets the learner's coins
 * and whether there is a streak.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { CoinDelegate } from "../coins/CoinDelegate";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";
import { FreezeItem } from "./FreezeItem";
import { KestStoreScreenDelegate } from "./KestStoreScreenDelegate";
import { ObservableKestStoreScreen } from "./ObservableKestStoreScreen";

/** Where coins are spent. */
export const KestStoreContainer = defineScreen({
  name: ScreenName.KEST_STORE_SCREEN,
  // The number of freezes is read once, when the model is made, and kept there as
  // `numFreezeStreak`. A later change of `frozenGem` in the store doesn't reach that field by
  // itself, so it has to be set as well.
  model: ({ rootStore }) =>
    new ObservableKestStoreScreen(rootStore.learningInfoStore.learningState.frozenGem),
  delegate: ({ eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) =>
    new KestStoreScreenDelegate(
      observableScreen,
      rootStore,
      dialogDelegate,
      new CoinDelegate(eventBus),
      createShowLink(navigatorDelegate),
    ),
  view: (screen) => {
    const { props, observableScreen, screenDelegate, navigatorDelegate } = screen;
    // Coins and streak are read from the stores at each render and aren't copied into the model. A
    // missing user counts as 0 coins.
    const { userStore, learningInfoStore } = props.rootStore;
    return (
      <CoinPage screen={screen} title={coinStrings.storeTitle}>
        <FreezeItem
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
          coin={userStore.currentUser?.coin ?? 0}
          hasStreak={learningInfoStore.learningState.curStreak > 0}
        />
        <Button
          testID="GET_COIN_BTN"
          kind="text"
          size={ButtonSize.LARGE}
          text={strings.howToGetCoin}
          onPress={() => navigatorDelegate.push(ScreenName.HOW_TO_GET_COIN)}
        />
      </CoinPage>
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.loadPrice(),
});
