import type { ScreenName } from "@/core/enums/ScreenName";
import { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableReminderScreen } from "./ObservableReminderScreen";
import { ReminderScreen } from "./ReminderScreen";
import { ReminderScreenDelegate } from "./ReminderScreenDelegate";
import type { ReminderSetting } from "./ReminderSetting";

/** Makes the container of a screen on which a daily reminder is set, and stored when the screen is left. */
export const defineReminderScreen = <Name extends ScreenName>(setting: ReminderSetting<Name>) =>
  defineScreen({
    name: setting.name,
    kind: "page",
    topBarID: setting.topBarId,
    model: ({ rootStore }) => new ObservableReminderScreen(setting.getCurrent(rootStore)),
    delegate: ({ eventBus, observableScreen, dialogDelegate, navigatorDelegate }) =>
      new ReminderScreenDelegate(
        setting,
        observableScreen,
        new ReminderDelegate(eventBus),
        new SettingSaveDelegate(eventBus, new RequestDialogs(dialogDelegate), navigatorDelegate),
        navigatorDelegate,
      ),
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar({ title: setting.getTitle(), left: createBackButton(screenDelegate.save) }),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ observableScreen, screenDelegate, rootStore }) => (
      <ReminderScreen
        setting={setting}
        notificationStore={rootStore.notificationStore}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
      />
    ),
  });
