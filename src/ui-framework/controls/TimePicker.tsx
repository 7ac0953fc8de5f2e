/*
 * Offers a time as chips for hours and five-minute steps, with two buttons that move it by a
 * single minute. The time itself stays with the parent: each press works out a complete new pair
 * from the current props and hands it to `onChange`.
 */
import { StyleSheet, View } from "react-native";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { usePalette } from "../styles/ThemeContext";
import { Chip } from "./Chip";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";
import { IconButton } from "./IconButton";

interface Props {
  /** 0 to 23. */
  hours: number;
  /**
   * 0 to 59. A value between the steps, such as 7, leaves every minute chip unselected.
   */
  minutes: number;
  /** The time as the screen writes it elsewhere. */
  text: string;
  onChange(time: { hours: number; minutes: number }): void;
}

const STEP = 5;
const DAY = 24 * 60;
/**
 * Counts from 0: `range(12, 5)` gives 0, 5 and so on up to 55.
 */
const range = (length: number, step = 1) => Array.from({ length }, (_, index) => index * step);
const pad = (value: number) => String(value).padStart(2, "0");

/** Any minute of the 24 hours: the usual times with two taps, those between them minute by minute. */
export function TimePicker({ hours, minutes, text: shown, onChange }: Props) {
  const { note, text } = usePalette();
  const group = (
    label: string,
    id: string,
    values: number[],
    chosen: number,
    choose: (value: number) => void,
    name = pad,
  ) => (
    <View key={label} role="radiogroup" aria-label={label} style={styles.group}>
      <DefaultText kind="note" style={{ color: note }}>
        {label}
      </DefaultText>
      <View style={styles.chips}>
        {values.map((value) => (
          <View key={value} style={styles.cell}>
            <Chip
              testID={`${id}_${value}`}
              text={name(value)}
              isSelected={value === chosen}
              onPress={() => choose(value)}
            />
          </View>
        ))}
      </View>
    </View>
  );
  const move = (by: number) => {
    // Adding a day before the remainder keeps it from going negative: 0:00 less one minute is
    // 1439, so 23:59. One minute after 23:59 comes to 2880, so 0:00. The date is not carried over.
    const time = (hours * 60 + minutes + by + DAY) % DAY;
    onChange({ hours: Math.floor(time / 60), minutes: time % 60 });
  };
  const { hour, minute } = controlStrings;
  // English clocks have twelve hours.
  const hasHalves = getLanguage() === DisplayLanguage.EN;
  // The labels serve as React keys too, so the two halves need different ones. The values stay 0
  // to 23 in both forms and only the chip's text changes: 0 and 12 read "12", 13 reads "1".
  const hourGroups = hasHalves
    ? { [`${hour}, am`]: range(12), [`${hour}, pm`]: range(24).slice(12) }
    : { [hour]: range(24) };
  return (
    <View testID="TIME_PICKER" style={styles.picker}>
      {Object.entries(hourGroups).map(([label, values]) =>
        group(
          label,
          "HOUR",
          values,
          hours,
          (hours) => onChange({ hours, minutes }),
          hasHalves ? (value) => String(value % 12 || 12) : pad,
        ),
      )}
      {group(minute, "MINUTE", range(60 / STEP, STEP), minutes, (minutes) => onChange({ hours, minutes }))}
      <View style={styles.fine}>
        <IconButton
          testID="EARLIER_BTN"
          icon="minus"
          label={controlStrings.minuteEarlier}
          onPress={() => move(-1)}
        />
        <DefaultText role="status" kind="title" style={{ color: text }}>
          {shown}
        </DefaultText>
        <IconButton
          testID="LATER_BTN"
          icon="plus"
          label={controlStrings.minuteLater}
          onPress={() => move(1)}
        />
      </View>
    </View>
  );
}

/**
 * Six cells make a row, their width rounded down so that the sixth still fits. The negative margin
 * takes back the outer padding of the cells, which lines the chips up with the label.
 */
const styles = StyleSheet.create({
  picker: { alignSelf: "stretch", gap: 16, padding: 16 },
  group: { gap: 8 },
  chips: { flexDirection: "row", flexWrap: "wrap", margin: -2 },
  cell: { width: "16.66%", padding: 2 },
  fine: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 16 },
});
