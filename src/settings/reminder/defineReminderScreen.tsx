import type { ScreenName } from "@/core/enums/ScreenName";
import { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSavedOnLeavingStyles } from "@/ui-framework/forms/createSavedOnLeavingStyles";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { SettingScreenFactory } from "../shared/SettingScreenFactory";
import { ObservableReminderScreen } from "./ObservableReminderScreen";
import { ReminderScreen } from "./ReminderScreen";
import { ReminderScreenDelegate } from "./ReminderScreenDelegate";
import type { ReminderSetting } from "./ReminderSetting";

/** Makes the container of a screen on which a daily reminder is set, and stored when the screen is left. */
export const defineReminderScreen = <Name extends ScreenName>(setting: ReminderSetting<Name>) =>
  defineScreen({
    name: setting.name,
    factory: SettingScreenFactory,
    styles: createSavedOnLeavingStyles(setting.name, setting.topBarId),
    model: ({ componentId, props }) =>
      new ObservableReminderScreen(componentId, setting.name, setting.getCurrent(props.rootStore)),
    delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate }) =>
      new ReminderScreenDelegate(
        setting,
        observableScreen,
        new ReminderDelegate(eventBus),
        screenFactory.createSettingSaveDelegate(),
        navigatorDelegate,
      ),
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar(setting.getTitle(), createBackButton(screenDelegate.save)),
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ props, observableScreen, screenDelegate }) => (
      <ReminderScreen
        setting={setting}
        notificationStore={props.rootStore.notificationStore}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
      />
    ),
  });
