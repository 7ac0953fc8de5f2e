/*
 * Lets the learner pick a reminder time and hands it to the caller as text. The time lives in
 * local state as hours and minutes: the picker replaces it, and the button label and the saved
 * text are both made from it with formatClockTime. The main button asks for notification
 * permission before it saves, while the skip button saves an empty text at once and asks for
 * nothing.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { reportFailure } from "@/core/utils/reportFailure";
import { notifications } from "@/platform/notifications";
import { formatClockTime } from "@/state/reminders/formatClockTime";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TimePicker } from "@/ui-framework/controls/TimePicker";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  /**
   * An empty text means that the learner skipped the reminder.
   */
  onSave(time: string): void;
}

/** Asks when the learner wants to be reminded, and the system whether that is allowed. */
export function Reminded({ theme, onSave }: Props) {
  // Pressing on without opening the picker saves 8:30. The keys are spread into TimePicker as
  // props, so renaming them here changes what it receives.
  const [time, setTime] = useState({ hours: 8, minutes: 30 });
  const [isPicking, setPicking] = useState(false);
  // The catch turns a rejected request into a report, so that onSave is still reached. The outcome
  // of a request that succeeds isn't looked at either.
  const save = async () => {
    // The reminder is kept all the same: it is heard as soon as it is allowed.
    await notifications
      .requestPermission()
      .catch((failure) => reportFailure(failure, "Asking for notifications"));
    onSave(formatClockTime(time));
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Picture source={Images.REMIND} width={120} />
      <DefaultText role="heading" kind="title" style={[styles.title, { color: getPalette(theme).text }]}>
        {strings.reminderMeAtTitle}
      </DefaultText>
      <Button
        testID="TIME_BTN"
        theme={theme}
        kind="tinted"
        size={ButtonSize.LARGE}
        icon="clock"
        text={`${strings.reminderMeAtLow} ${formatClockTime(time)}`}
        onPress={() => setPicking(!isPicking)}
      />
      {isPicking ? <TimePicker theme={theme} {...time} onChange={setTime} /> : null}
      <Button
        testID="REMIND_BTN"
        theme={theme}
        size={ButtonSize.X_LARGE}
        text={strings.Next}
        style={styles.next}
        onPress={save}
      />
      <Button
        testID="NO_REMINDER_BTN"
        theme={theme}
        kind="text"
        text={strings.Skip}
        onPress={() => onSave("")}
      />
    </ScrollView>
  );
}

/**
 * flexGrow centres a short page on the screen and still lets it scroll once the open picker makes
 * it taller.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 16 },
  title: { textAlign: "center" },
  next: { alignSelf: "stretch" },
});
