/*
 * Leads through a set of slides and then to a question about the reminder, within one component.
 * The type picks the slides, the next button walks through them, and after the last one the
 * reminder step takes the place of the whole view. That step keeps its own time and calls onSave,
 * which SlideOnboarding passes through untouched, with either a formatted time or an empty text.
 * Nothing is reported to the caller before that.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { reportFailure } from "@/core/utils/reportFailure";
import { notifications } from "@/platform/notifications";
import { formatClockTime, showClockTime } from "@/state/reminders/clockTime";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TimePicker } from "@/ui-framework/controls/TimePicker";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { onboardingStrings } from "../onboardingStrings";
import { Slides } from "../Slides";
import { getSlides, type SlideType } from "./slides";

interface Props {
  type: SlideType;
  /** With an empty text when no reminder is wanted. */
  onSave(time: string): void;
}

/** Shows what the app can do, then asks for the time of the daily reminder. */
export function SlideOnboarding({ type, onSave }: Props) {
  // Shared with Slides, which sets it through onIndexChange, so that the button goes on from
  // wherever the learner has moved to.
  const [index, setIndex] = useState(0);
  // Only ever set to true: the reminder step has no way back to the slides.
  const [isOver, setOver] = useState(false);
  // Made in each render, so the texts are those of the current language. With two slides, a press
  // at index 0 passes 0 < 1 and moves to 1; at index 1 the test fails and the reminder step opens.
  const slides = getSlides[type]();
  // Has to stay below the useState calls, since React needs the same hooks in the same order in
  // each render.
  if (isOver) return <Reminded onSave={onSave} />;
  return (
    <View style={styles.slides}>
      <Slides slides={slides} index={index} onIndexChange={setIndex} />
      <Button
        testID="NEXT_BTN"
        size={ButtonSize.X_LARGE}
        text={onboardingStrings.next}
        onPress={() => (index < slides.length - 1 ? setIndex(index + 1) : setOver(true))}
      />
    </View>
  );
}

interface RemindedProps {
  onSave(time: string): void;
}

/** Asks when the learner wants to be reminded, and the system whether that is allowed. */
function Reminded({ onSave }: RemindedProps) {
  const { text } = usePalette();
  const [time, setTime] = useState({ hours: 8, minutes: 30 });
  const [isPicking, setPicking] = useState(false);
  // Permission comes first, and onSave waits until the system has answered. A rejection is only
  // reported, so it can't keep the learner from going on.
  const save = async () => {
    // The reminder is kept all the same: it is heard as soon as it is allowed.
    await notifications
      .requestPermission()
      .catch((failure) => reportFailure(failure, "Asking for notifications"));
    // The caller gets the form made by formatClockTime, while the button and the picker show the
    // one from showClockTime. Keep the two apart: the text on the screen isn't the one that is
    // handed on.
    onSave(formatClockTime(time));
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Picture source={Images.REMIND} width={120} />
      <DefaultText role="heading" kind="title" style={[styles.title, { color: text }]}>
        {strings.reminderMeAtTitle}
      </DefaultText>
      <Button
        testID="TIME_BTN"
        kind="tinted"
        size={ButtonSize.LARGE}
        icon="clock"
        text={`${strings.reminderMeAtLow} ${showClockTime(time)}`}
        onPress={() => setPicking(!isPicking)}
      />
      {isPicking ? <TimePicker {...time} text={showClockTime(time)} onChange={setTime} /> : null}
      <Button
        testID="REMIND_BTN"
        size={ButtonSize.X_LARGE}
        text={onboardingStrings.next}
        style={styles.next}
        onPress={save}
      />
      <Button testID="NO_REMINDER_BTN" kind="text" text={strings.Skip} onPress={() => onSave("")} />
      <TouchRest />
    </ScrollView>
  );
}

/**
 * The page grows to the full height to centre its content, and scrolls when the picker needs more
 * room.
 */
const styles = StyleSheet.create({
  slides: { flex: 1, gap: 24, paddingVertical: 16 },
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 16 },
  title: { textAlign: "center" },
  next: { alignSelf: "stretch" },
});
