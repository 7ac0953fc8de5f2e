import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CoinDelegate } from "../coins/CoinDelegate";
import { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import { GiftLightBoxScreen } from "./GiftLightBoxScreen";
import { GiftLightBoxScreenDelegate } from "./GiftLightBoxScreenDelegate";
import { ObservableGiftLightBox } from "./ObservableGiftLightBox";

export const GiftLightBoxContainer = defineLightBox({
  name: ScreenName.GIFT_LIGHT_BOX_SCREEN,
  model: ({ componentId, passedProps }) => new ObservableGiftLightBox(componentId, passedProps),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) => {
    const { rootStore } = props;
    const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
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
  onBack: ({ screenDelegate }) => {
    screenDelegate.closePopup();
    return true;
  },
});
