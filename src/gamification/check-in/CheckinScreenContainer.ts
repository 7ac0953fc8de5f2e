import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CoinDelegate } from "../coins/CoinDelegate";
import { createCoinScreenStyles } from "../coins/createCoinScreenStyles";
import { CheckinScreen } from "./CheckinScreen";
import { CheckinScreenDelegate } from "./CheckinScreenDelegate";
import { ObservableCheckinScreen } from "./ObservableCheckinScreen";

export const CheckinScreenContainer = defineScreen({
  name: ScreenName.CHECK_IN_SCREEN,
  styles: createCoinScreenStyles(ScreenName.CHECK_IN_SCREEN),
  model: ({ componentId, props }) =>
    new ObservableCheckinScreen(componentId, props.rootStore.userStore.currentUser?.checkedIn ?? false),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new CheckinScreenDelegate(observableScreen, new CoinDelegate(eventBus), navigatorDelegate),
  view: CheckinScreen,
  onMount: ({ screenDelegate }) => screenDelegate.getCoinHistory(),
});
