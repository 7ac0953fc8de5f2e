/*
 * Registers the settings page with its title, top bar and delegate, and passes the stores on to
 * SettingsScreen, which does the drawing.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { AdDelegate } from "@/state/ads/AdDelegate";
import { adSource } from "@/state/ads/adSource";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsScreen } from "./SettingsScreen";
import { SettingsScreenDelegate } from "./SettingsScreenDelegate";

export const SettingsScreenContainer = defineScreen({
  name: ScreenName.SETTINGS_SCREEN,
  kind: "page",
  topBarID: "MORE_TOP_BAR",
  // Looked up on each call, so the title isn't fixed when the module loads.
  title: () => strings.allSettings,
  delegate: ({ eventBus, dialogDelegate, rootStore }) =>
    new SettingsScreenDelegate(eventBus, rootStore.settingLocalStore, dialogDelegate),
  // The consent handler is passed on only where adSource exists; otherwise changeAdConsent
  // receives that falsy value.
  view: ({ eventBus, observableScreen, screenDelegate, navigatorDelegate, rootStore }) => (
    <SettingsScreen
      settingLocalStore={rootStore.settingLocalStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
      adStore={rootStore.adStore}
      changeAdConsent={adSource && new AdDelegate(eventBus, rootStore).showGoogleConsentForm}
    />
  ),
});
