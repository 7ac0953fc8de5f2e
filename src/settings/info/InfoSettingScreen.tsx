import { observer } from "mobx-react-lite";
import { baseConstants } from "@/core/config/baseConstants";
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup, type SettingsRow } from "../shared/SettingsGroup";
import { AccessCodeField } from "./AccessCodeField";
import type { InfoSettingScreenDelegate } from "./InfoSettingScreenDelegate";
import type { ObservableInfoSettingScreen } from "./ObservableInfoSettingScreen";
import { showLicences } from "./showLicences";

interface Props {
  observableScreen: ObservableInfoSettingScreen;
  screenDelegate: InfoSettingScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
}

export const InfoSettingScreen = observer(function InfoSettingScreen(props: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = props;
  const { isDevMob } = observableScreen;
  const forDevelopers: SettingsRow[] = [
    {
      testID: "SHOW_COIN_ERROR",
      icon: "copy",
      text: settingsStrings.coinError,
      onPress: screenDelegate.showCoinError,
    },
  ];
  return (
    <SettingsPage testID="INFO_SETTING_SCREEN" observableScreen={observableScreen}>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        rows={[
          {
            testID: "VERSION_BTN",
            icon: "smartphone",
            text: settingsStrings.version,
            rightText: baseConstants.version,
          },
          {
            testID: "PRIVACY_POLICY_BTN",
            icon: "lock",
            text: settingsStrings.privacy,
            onPress: () =>
              navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
                link: env.PRIVACY_POLICY_URL,
                screenTitle: settingsStrings.privacy,
              }),
          },
          {
            testID: "LICENCES_BTN",
            icon: "file-text",
            text: settingsStrings.licences,
            onPress: () => void showLicences(navigatorDelegate),
          },
          {
            testID: "EVENT_LOGS_BTN",
            icon: "activity",
            text: settingsStrings.eventLogs,
            screen: ScreenName.EVENT_LOGS_SCREEN,
          },
        ]}
      />
      {screenDelegate.isForDevelopers || isDevMob ? (
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          rows={[
            {
              testID: "DEVELOPER_MODE_BTN",
              icon: "code",
              text: settingsStrings.developerMode,
              rightText: isDevMob ? strings.on : strings.off,
              onPress: () => {
                if (isDevMob) screenDelegate.onConfirmDev();
                else
                  screenDelegate.inputCodeToOpenDevMode(
                    <AccessCodeField observableScreen={observableScreen} />,
                  );
              },
            },
            ...(isDevMob ? forDevelopers : []),
          ]}
        />
      ) : null}
    </SettingsPage>
  );
});
