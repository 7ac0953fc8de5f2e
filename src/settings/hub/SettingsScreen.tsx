/*
 * Draws the main settings page as three groups: learning, app, and help and news. The rows come
 * from getHubRows, and the switch for lighter videos is added here as a child of the app group. A
 * change of that switch goes through SettingsScreenDelegate, which writes to the same
 * settingLocalStore the switch reads its value from.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { AdDelegate } from "@/state/ads/AdDelegate";
import { adSource } from "@/state/ads/adSource";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup } from "../shared/SettingsGroup";
import { getHubRows } from "./getHubRows";
import { SettingsScreenDelegate } from "./SettingsScreenDelegate";

export const SettingsScreenContainer = defineScreen({
  name: ScreenName.SETTINGS_SCREEN,
  topBarID: "MORE_TOP_BAR",
  title: () => strings.allSettings,
  delegate: (screen) => new SettingsScreenDelegate(screen),
  // The switch compares its stored value with `true`, so a setting that was never saved shows as
  // off.
  view: ({ eventBus, observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const { adStore, settingLocalStore } = rootStore;
    // Without an ad source this is falsy, and getHubRows then leaves out the row for ad choices.
    const changeAdConsent = adSource && new AdDelegate({ eventBus, rootStore }).showGoogleConsentForm;
    // Worked out again on each draw, so the ad row's description follows the consent status at
    // that time.
    const { learning, app, about } = getHubRows(changeAdConsent, adStore.consentStatus);
    return (
      <SettingsPage testID="SETTINGS_SCREEN" observableScreen={observableScreen}>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          header={settingsStrings.learning}
          rows={learning}
        />
        <SettingsGroup navigatorDelegate={navigatorDelegate} header={settingsStrings.app} rows={app}>
          <SwitchRow
            testID="OPTIMIZE_LOAD"
            icon="film"
            leftText={settingsStrings.lighterVideos}
            description={settingsStrings.lighterVideosText}
            value={settingLocalStore.data.optimizeLoadVideo === true}
            onChange={screenDelegate.toggleOptimizeLoadVideo}
          />
        </SettingsGroup>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          header={settingsStrings.helpAndNews}
          rows={about}
        />
      </SettingsPage>
    );
  },
});
