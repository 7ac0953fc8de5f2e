/*
 * Puts together the info page: its model, its delegate and the view that receives both.
 */
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { InfoSettingScreen } from "./InfoSettingScreen";
import { InfoSettingScreenDelegate } from "./InfoSettingScreenDelegate";
import { ObservableInfoSettingScreen } from "./ObservableInfoSettingScreen";

export const InfoSettingScreenContainer = defineScreen({
  name: ScreenName.INFO_SETTING_SCREEN,
  kind: "page",
  topBarID: "MORE_TOP_BAR",
  title: () => strings.Info,
  // Made by a function, so state such as a half-typed code isn't shared through a module-level
  // object.
  model: () => new ObservableInfoSettingScreen(),
  delegate: ({ observableScreen, dialogDelegate }) =>
    new InfoSettingScreenDelegate(observableScreen, dialogDelegate, env.DEVELOPER_CODE),
  // The view may be drawn before this finishes, and shows developer mode as off until then.
  onMount: ({ screenDelegate }) => void screenDelegate.initCheckRegisterDev(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <InfoSettingScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
