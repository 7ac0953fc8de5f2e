/*
 * Opens a dialog with fields for hours, minutes and seconds, and calls onPicked once it is
 * confirmed. Each change in the fields is reported as a whole time in milliseconds to a variable
 * outside the component, which the confirm handler reads. Without a confirmation nothing is passed
 * on.
 */
import { useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { clipStrings } from "../clipStrings";

interface Asking {
  title: string;
  /** Milliseconds. */
  time: number;
  onPicked(time: number): void;
}

export function askForTime(dialogDelegate: Pick<DialogDelegate, "confirm">, asking: Asking): void {
  const { title, time, onPicked } = asking;
  // Confirming without a change gives back the exact time, such as 83400; after a change the
  // fields decide, and it is a whole second.
  let picked = time;
  const onDateChange = (changed: number) => {
    picked = changed;
  };
  dialogDelegate.confirm({
    title,
    mainElem: <CutClipTimeSelector time={time} onDateChange={onDateChange} />,
    answer: strings.Done,
    answerID: "PICK_TIME_BTN",
    onConfirm: () => onPicked(picked),
  });
}

interface Props {
  /** What it shows first, in milliseconds. */
  time: number;
  onDateChange(time: number): void;
}

const units = [
  { id: "HOURS", seconds: 3600, count: 24, getName: () => clipStrings.hours },
  { id: "MINUTES", seconds: 60, count: 60, getName: () => clipStrings.minutes },
  { id: "SECONDS", seconds: 1, count: 60, getName: () => clipStrings.seconds },
];

/** Hours, minutes and seconds, by arrows or typed. */
function CutClipTimeSelector({ time, onDateChange }: Props) {
  const { text: color, note, outline } = usePalette();
  // 3723400 is rounded to 3723 seconds and shown as 1, 2 and 3. The values are kept as text, so
  // that a field can be empty while it is typed in.
  const [texts, setTexts] = useState(() =>
    units.map(({ seconds, count }) => String(Math.floor(Math.round(time / 1000) / seconds) % count)),
  );
  const change = (place: number, text: string) => {
    const next = texts.map((before, index) => (index === place ? text : before));
    setTexts(next);
    // Reads next and not texts, which holds the old values until the next render. 1, 2 and 3 give
    // 3723000, and an empty field counts as 0.
    onDateChange(units.reduce((sum, { seconds }, index) => sum + seconds * 1000 * Number(next[index]), 0));
  };
  // Typed text is taken only if it has at most two digits and is below the count of its unit;
  // otherwise the field keeps what it had, so 60 minutes can't be entered.
  return (
    <View style={styles.row}>
      {units.map(({ id, count, getName }, place) => {
        // Adding count keeps a step down from 0 positive: 0 - 1 + 60 gives 59. A field wraps by
        // itself, without carrying into the next unit.
        const step = (by: number) => () => change(place, String((Number(texts[place]) + by + count) % count));
        return (
          <View key={id} style={styles.spinner}>
            <DefaultText kind="note" style={{ color: note }}>
              {getName()}
            </DefaultText>
            <IconButton
              testID={`${id}_UP_BTN`}
              icon="chevron-up"
              label={formatString(clipStrings.oneMore, getName())}
              onPress={step(1)}
            />
            <TextInput
              testID={`${id}_INPUT`}
              aria-label={getName()}
              inputMode="numeric"
              selectTextOnFocus
              value={texts[place]}
              style={[styles.input, { color, borderColor: outline }]}
              onChangeText={(text) => /^\d{0,2}$/.test(text) && Number(text) < count && change(place, text)}
            />
            <IconButton
              testID={`${id}_DOWN_BTN`}
              icon="chevron-down"
              label={formatString(clipStrings.oneLess, getName())}
              onPress={step(-1)}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 12 },
  spinner: { alignItems: "center" },
  input: {
    width: 60,
    minHeight: 46,
    borderWidth: 1,
    borderRadius: corners.field,
    fontSize: 22,
    textAlign: "center",
  },
});
