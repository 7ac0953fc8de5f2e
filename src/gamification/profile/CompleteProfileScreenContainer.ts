import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createCoinScreenStyles } from "../coins/createCoinScreenStyles";
import { CompleteProfileScreen } from "./CompleteProfileScreen";
import { CompleteProfileScreenDelegate } from "./CompleteProfileScreenDelegate";
import { ObservableCompleteProfileScreen } from "./ObservableCompleteProfileScreen";

export const CompleteProfileScreenContainer = defineScreen({
  name: ScreenName.COMPLETE_PROFILE_SCREEN,
  styles: createCoinScreenStyles(ScreenName.COMPLETE_PROFILE_SCREEN),
  model: ({ componentId, props }) =>
    new ObservableCompleteProfileScreen(componentId, props.rootStore.userStore.currentUser),
  delegate: ({ props, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new CompleteProfileScreenDelegate(
      observableScreen,
      eventBus,
      props.rootStore.userStore,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  view: CompleteProfileScreen,
});
