/*
 * Wires the check-in page together from its model, delegate and view, and starts the first fetch
 * on mount.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CoinDelegate } from "../coins/CoinDelegate";
import { CheckinScreen } from "./CheckinScreen";
import { CheckinScreenDelegate } from "./CheckinScreenDelegate";
import { ObservableCheckinScreen } from "./ObservableCheckinScreen";

export const CheckinScreenContainer = defineScreen({
  name: ScreenName.CHECK_IN_SCREEN,
  // With no user, or no flag on the user, the page starts as not checked in.
  model: ({ rootStore }) => new ObservableCheckinScreen(rootStore.userStore.currentUser?.checkedIn ?? false),
  // The delegate gets the very model that belongs to this screen, so its changes reach the view.
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new CheckinScreenDelegate(observableScreen, new CoinDelegate(eventBus), navigatorDelegate),
  view: CheckinScreen,
  onMount: ({ screenDelegate }) => screenDelegate.fetchCoinHistory(),
});
