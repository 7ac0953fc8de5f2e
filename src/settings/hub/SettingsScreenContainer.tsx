import { ScreenName } from "@/core/enums/ScreenName";
import { AdDelegate } from "@/state/ads/AdDelegate";
import { adSource } from "@/state/ads/adSource";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { SettingsScreen } from "./SettingsScreen";
import { SettingsScreenDelegate } from "./SettingsScreenDelegate";

export const SettingsScreenContainer = defineScreen({
  name: ScreenName.SETTINGS_SCREEN,
  styles: createSettingsStyles(ScreenName.SETTINGS_SCREEN),
  title: "allSettings",
  delegate: ({ eventBus, props, screenFactory }) =>
    new SettingsScreenDelegate(
      eventBus,
      props.rootStore.settingLocalStore,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    ),
  view: ({ props, eventBus, observableScreen, screenDelegate, navigatorDelegate }) => (
    <SettingsScreen
      settingLocalStore={props.rootStore.settingLocalStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
      adStore={props.rootStore.adStore}
      changeAdConsent={adSource && new AdDelegate(eventBus, props.rootStore).showGoogleConsentForm}
    />
  ),
});
