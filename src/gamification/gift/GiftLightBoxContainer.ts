/*
 * Defines the gift light box under its screen name and ties together its model, delegate and view.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { CoinDelegate } from "../coins/CoinDelegate";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { GiftLightBoxScreen } from "./GiftLightBoxScreen";
import { GiftLightBoxScreenDelegate } from "./GiftLightBoxScreenDelegate";
import { ObservableGiftLightBox } from "./ObservableGiftLightBox";

export const GiftLightBoxContainer = defineLightBox({
  name: ScreenName.GIFT_LIGHT_BOX_SCREEN,
  // The model is filled from the opener's props: a coin left out counts as 0, and without
  // notCallApi it starts out waiting.
  model: ({ passedProps }) => new ObservableGiftLightBox(passedProps),
  delegate: ({ passedProps, eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) => {
    return new GiftLightBoxScreenDelegate(
      observableScreen,
      rootStore,
      navigatorDelegate,
      new CoinDelegate(eventBus),
      new LearningInfoDelegate(dialogDelegate, eventBus, rootStore),
      passedProps.onClose,
    );
  },
  view: GiftLightBoxScreen,
  // Back closes through the same method as the claim button, but it also works while that button
  // is still disabled.
  onBack: ({ screenDelegate }) => {
    screenDelegate.closePopup();
    return true;
  },
});
