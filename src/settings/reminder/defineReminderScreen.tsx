/*
 * Builds a settings page for one daily reminder out of a ReminderSetting, which supplies the name,
 * the texts, the current value and the other reminder to link to. The model is filled from the
 * root store, the view draws it, and the controls report back to the screen delegate, whose
 * changes the view then shows. Both ways out of the page, the button in the top bar and onBack, go
 * through the delegate's save.
 */
import { StyleSheet } from "react-native";
import type { ScreenName } from "@/core/enums/ScreenName";
import { showClockTime } from "@/state/reminders/clockTime";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { TimePicker } from "@/ui-framework/controls/TimePicker";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import {
  ObservableReminderScreen,
  ReminderScreenDelegate,
  type ReminderSetting,
} from "./ReminderScreenDelegate";
import { reminderScreenStrings } from "./reminderScreenStrings";

/** Makes the container of a screen on which a daily reminder is set, and stored when the screen is left. */
export const defineReminderScreen = <Name extends ScreenName>(setting: ReminderSetting<Name>) =>
  defineScreen({
    name: setting.name,
    kind: "page",
    topBarID: setting.topBarId,
    // The starting value is taken from the root store when the model is made; from then on the
    // view reads the switch and the time from the model.
    model: ({ rootStore }) => new ObservableReminderScreen(setting.getCurrent(rootStore)),
    delegate: (screen) => new ReminderScreenDelegate(setting, screen),
    // The back button gets save in place of a plain dismissal. Without it, leaving by the top bar
    // would skip the storing.
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar({ title: setting.getTitle(), left: createBackButton(screenDelegate.save) }),
    // Runs the same save as the back button. The true follows the convention of React Native's
    // back handlers, where it means that the press has been dealt with.
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ observableScreen, screenDelegate, rootStore }) => {
      // The picker needs both flags. Switching the reminder off hides an open picker and disables
      // the time row, even while shouldShowTimePicker is still true.
      const { reminderEnabled, hours, minutes, shouldShowTimePicker } = observableScreen;
      // The note about the permission is compared with false on purpose: while hasPermission is
      // still undefined or null, nothing is claimed about the device. It also stays away when the
      // reminder is off, since a blocked notification does not matter then.
      return (
        <SettingsPage testID={setting.name} observableScreen={observableScreen}>
          <SectionGroup>
            <SwitchRow
              testID="REMINDER_TOGGLE_BTN"
              icon="bell"
              leftText={setting.getLabel()}
              description={setting.getDescription()}
              value={reminderEnabled}
              onChange={screenDelegate.toggle}
            />
            <SectionRow
              testID="SET_TIME_BTN"
              icon="clock"
              leftText={reminderScreenStrings.time}
              rightText={showClockTime({ hours, minutes })}
              showArrow
              disabled={!reminderEnabled}
              onPress={screenDelegate.toggleTimePicker}
            />
            {reminderEnabled && shouldShowTimePicker ? (
              <TimePicker
                hours={hours}
                minutes={minutes}
                text={showClockTime({ hours, minutes })}
                onChange={screenDelegate.setTime}
              />
            ) : null}
          </SectionGroup>
          {reminderEnabled && rootStore.notificationStore.hasPermission === false ? (
            <PermissionNote onAllow={screenDelegate.allowNotifications} />
          ) : null}
          <SectionGroup>
            <SectionRow
              testID="OTHER_REMINDER_BTN"
              icon="bell"
              leftText={setting.other.getTitle()}
              showArrow
              onPress={screenDelegate.openOther}
            />
          </SectionGroup>
        </SettingsPage>
      );
    },
  });

/**
 * The note only reports the press; asking for the permission is left to the screen delegate that
 * passes onAllow in.
 */
interface PermissionNoteProps {
  onAllow(): void;
}

/** Says why a reminder stays silent, and leads to where that is changed. */
function PermissionNote({ onAllow }: PermissionNoteProps) {
  const { secondaryText } = usePalette();
  return (
    <Card testID="PERMISSION_NOTE" style={styles.card}>
      <DefaultText role="alert" style={{ color: secondaryText }}>
        {reminderScreenStrings.blocked}
      </DefaultText>
      <Button kind="tinted" text={reminderScreenStrings.allow} onPress={onAllow} />
    </Card>
  );
}

/**
 * The gap parts the text from the button, and the side margins keep the card off the edges of the
 * page.
 */
const styles = StyleSheet.create({ card: { gap: 12, marginHorizontal: 16 } });
