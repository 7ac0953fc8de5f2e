import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPalette } from "../styles/getPalette";
import { Chip } from "./Chip";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";

interface Props {
  theme: Theme;
  /** 0 to 23. */
  hours: number;
  minutes: number;
  onChange(time: { hours: number; minutes: number }): void;
}

const halves = [
  { text: "AM", first: 0 },
  { text: "PM", first: 12 },
];
const twelve = Array.from({ length: 12 }, (_, index) => index);

/** Any time in steps of five minutes, with two or three taps. */
export function TimePicker({ theme, hours, minutes, onChange }: Props) {
  const half = hours < 12 ? 0 : 12;
  const label = (text: string, children: ReactNode) => (
    <View role="radiogroup" aria-label={text} style={styles.group}>
      <DefaultText kind="note" style={{ color: getPalette(theme).note }}>
        {text}
      </DefaultText>
      <View style={styles.chips}>{children}</View>
    </View>
  );
  return (
    <View testID="TIME_PICKER" style={styles.picker}>
      {label(
        controlStrings.hour,
        <>
          {halves.map(({ text, first }) => (
            <View key={text} style={styles.half}>
              <Chip
                testID={text}
                theme={theme}
                text={text}
                isSelected={half === first}
                onPress={() => onChange({ hours: (hours % 12) + first, minutes })}
              />
            </View>
          ))}
          {twelve.map((hour) => (
            <View key={hour} style={styles.cell}>
              <Chip
                testID={`HOUR_${hour || 12}`}
                theme={theme}
                text={String(hour || 12)}
                isSelected={hours % 12 === hour}
                onPress={() => onChange({ hours: hour + half, minutes })}
              />
            </View>
          ))}
        </>,
      )}
      {label(
        controlStrings.minute,
        twelve.map((step) => (
          <View key={step} style={styles.cell}>
            <Chip
              testID={`MINUTE_${step * 5}`}
              theme={theme}
              text={String(step * 5).padStart(2, "0")}
              isSelected={minutes === step * 5}
              onPress={() => onChange({ hours, minutes: step * 5 })}
            />
          </View>
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: 16, padding: 16 },
  group: { gap: 8 },
  chips: { flexDirection: "row", flexWrap: "wrap", margin: -4 },
  half: { width: "50%", padding: 4 },
  cell: { width: "16.66%", padding: 4 },
});
