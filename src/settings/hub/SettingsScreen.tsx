import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableAdStore } from "@/core/store/ObservableAdStore";
import type { ObservableSettingLocalStore } from "@/core/store/ObservableSettingLocalStore";
import { strings } from "@/core/strings/strings";
import { AdDelegate } from "@/state/ads/AdDelegate";
import { adSource } from "@/state/ads/adSource";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup } from "../shared/SettingsGroup";
import { getHubRows } from "./getHubRows";
import { SettingsScreenDelegate } from "./SettingsScreenDelegate";

interface Props {
  settingLocalStore: ObservableSettingLocalStore;
  observableScreen: ObservableScreen;
  screenDelegate: SettingsScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
  adStore: Pick<ObservableAdStore, "consentStatus">;
  changeAdConsent?(): void;
}

const SettingsScreen = observer(function SettingsScreen(props: Props) {
  const { settingLocalStore, observableScreen, screenDelegate, navigatorDelegate } = props;
  const { learning, app, about } = getHubRows(props.changeAdConsent, props.adStore.consentStatus);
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
});

export const SettingsScreenContainer = defineScreen({
  name: ScreenName.SETTINGS_SCREEN,
  kind: "page",
  topBarID: "MORE_TOP_BAR",
  title: () => strings.allSettings,
  delegate: ({ eventBus, dialogDelegate, rootStore }) =>
    new SettingsScreenDelegate(eventBus, rootStore.settingLocalStore, dialogDelegate),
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
