import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import type { ObservableNotificationStore } from "@/core/store/ObservableNotificationStore";
import { showClockTime } from "@/state/reminders/showClockTime";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { TimePicker } from "@/ui-framework/controls/TimePicker";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableReminderScreen } from "./ObservableReminderScreen";
import type { ReminderScreenDelegate } from "./ReminderScreenDelegate";
import type { ReminderSetting } from "./ReminderSetting";
import { reminderScreenStrings } from "./reminderScreenStrings";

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

const styles = StyleSheet.create({ card: { gap: 12, marginHorizontal: 16 } });

interface Props {
  setting: ReminderSetting;
  notificationStore: ObservableNotificationStore;
  observableScreen: ObservableReminderScreen;
  screenDelegate: ReminderScreenDelegate;
}

export const ReminderScreen = observer(function ReminderScreen(props: Props) {
  const { setting, notificationStore, observableScreen, screenDelegate } = props;
  const { reminderEnabled, hours, minutes, shouldShowTimePicker } = observableScreen;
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
      {reminderEnabled && notificationStore.hasPermission === false ? (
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
});
