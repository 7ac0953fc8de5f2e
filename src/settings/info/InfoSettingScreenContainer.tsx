import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { InfoSettingScreen } from "./InfoSettingScreen";
import { InfoSettingScreenDelegate } from "./InfoSettingScreenDelegate";
import { ObservableInfoSettingScreen } from "./ObservableInfoSettingScreen";

export const InfoSettingScreenContainer = defineScreen({
  name: ScreenName.INFO_SETTING_SCREEN,
  styles: createSettingsStyles(ScreenName.INFO_SETTING_SCREEN),
  title: "Info",
  model: ({ componentId }) => new ObservableInfoSettingScreen(componentId),
  delegate: ({ observableScreen, screenFactory }) =>
    new InfoSettingScreenDelegate(
      observableScreen,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      env.DEVELOPER_CODE,
    ),
  onMount: ({ screenDelegate }) => void screenDelegate.initCheckRegisterDev(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <InfoSettingScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
