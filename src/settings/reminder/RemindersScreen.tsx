/*
 * Shows the word reminder and the lesson reminder on one page, registered under two screen names
 * that differ only in name and top bar. The model is made from the stored settings and holds one
 * observable reminder for each. Switches go through the delegate, while the time and the open
 * picker are written straight to the reminder. Both ways of going back call the delegate's save. A
 * note about the permission appears below when a reminder is on but blocked.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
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
import { getReadableTime } from "../shared/describeSettings";
import {
  type ObservableReminder,
  ObservableRemindersScreen,
  RemindersScreenDelegate,
} from "./RemindersScreenDelegate";
import { reminderScreenStrings } from "./reminderScreenStrings";

/** The page of both daily reminders. Who looks for one finds the other, whichever name opened it. */
const defineRemindersScreen = <Name extends ScreenName>(name: Name, topBarID: string) =>
  defineScreen({
    name,
    topBarID,
    // The settings are read once, when the model is made; from then on the page works on the
    // model.
    model: ({ rootStore }) => new ObservableRemindersScreen(rootStore.userStore.settings),
    delegate: (screen) => new RemindersScreenDelegate(screen),
    // The back button gets save itself, so it must be a function that works without its delegate
    // in front.
    topBar: ({ screenDelegate }) =>
      new ObservableTitleTopBar({ title: strings.Reminder, left: createBackButton(screenDelegate.save) }),
    // Goes through the same save as the button in the top bar, so a change is treated alike
    // whichever way the learner leaves.
    onBack: ({ screenDelegate }) => {
      screenDelegate.save();
      return true;
    },
    view: ({ observableScreen, screenDelegate, rootStore }) => {
      const { words, lesson } = observableScreen;
      // Only a definite false counts as blocked. While the permission is undefined or null, no
      // note is shown.
      const isBlocked = rootStore.notificationStore.hasPermission === false;
      return (
        <SettingsPage testID={name} observableScreen={observableScreen}>
          <Reminder
            reminder={words}
            label={reminderScreenStrings.words}
            description={reminderScreenStrings.wordsText}
            toggleID="REMINDER_TOGGLE_BTN"
            timeID="SET_TIME_BTN"
            onToggle={screenDelegate.toggle}
          />
          <Reminder
            reminder={lesson}
            label={reminderScreenStrings.lesson}
            description={reminderScreenStrings.lessonText}
            toggleID="LESSON_REMINDER_TOGGLE_BTN"
            timeID="SET_LESSON_TIME_BTN"
            onToggle={screenDelegate.toggle}
          />
          {isBlocked && (words.isOn || lesson.isOn) ? (
            <PermissionNote onAllow={screenDelegate.allowNotifications} />
          ) : null}
        </SettingsPage>
      );
    },
  });

/**
 * Both names lead to the same page, so code that opens either one keeps working.
 */
export const ReminderScreenContainer = defineRemindersScreen(ScreenName.REMINDER_SCREEN, "REMINDER_TOP_BAR");
export const NotificationScreenContainer = defineRemindersScreen(
  ScreenName.NOTIFICATION_SCREEN,
  "MORE_TOP_BAR",
);

/**
 * onToggle gets the reminder along with the new value, so one handler serves both rows and needs
 * no way to tell them apart.
 */
interface ReminderProps {
  reminder: ObservableReminder;
  label: string;
  description: string;
  toggleID: string;
  timeID: string;
  onToggle(reminder: ObservableReminder, isOn: boolean): void;
}

/**
 * observer lets this part follow the fields it reads, so a change to one reminder redraws its own
 * group without needing new props.
 */
const Reminder = observer(function Reminder(props: ReminderProps) {
  const { reminder, label, description, toggleID, timeID, onToggle } = props;
  const { isOn, isPicking, hours, minutes } = reminder;
  // The same text serves the row and the picker, so the two can't show different times.
  const time = getReadableTime({ hours, minutes });
  return (
    <SectionGroup>
      <SwitchRow
        testID={toggleID}
        icon="bell"
        leftText={label}
        description={description}
        value={isOn}
        onChange={(value) => onToggle(reminder, value)}
      />
      <SectionRow
        testID={timeID}
        icon="clock"
        leftText={reminderScreenStrings.time}
        rightText={time}
        showArrow
        disabled={!isOn}
        onPress={() => {
          // A second press on the row closes the picker again. Switching the reminder off hides
          // the picker as well, since it is drawn only while isOn holds, and it disables this row.
          reminder.isPicking = !isPicking;
        }}
      />
      {isOn && isPicking ? (
        <TimePicker
          hours={hours}
          minutes={minutes}
          text={time}
          onChange={(chosen) => Object.assign(reminder, chosen)}
        />
      ) : null}
    </SectionGroup>
  );
});

/**
 * The note takes just the action; whether it is shown is decided by the page, from the permission
 * and the two switches.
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

const styles = StyleSheet.create({ card: { gap: 12, marginHorizontal: 16 } });
