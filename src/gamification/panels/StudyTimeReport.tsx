/*
 * Adds up the seconds of the given days for each of three kinds of study and shows them as one
 * divided bar with a legend below. A single list of parts feeds the total, the bar and the legend,
 * so order and colours agree among them. The help button only calls back to the owner.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { formatTimeToHour } from "./formatTimeToHour";
import type { WeekDay } from "./getWeek";

interface Props {
  week: readonly WeekDay[];
  /** Explains what counts as study time. */
  faqLearningTime(): void;
}

/** The study time of the week, by what it was spent on. */
export function StudyTimeReport({ week, faqLearningTime }: Props) {
  const { text, secondaryText, outline } = usePalette();
  const { reading, speaking, writing, studyTime, aboutStudyTime } = gamificationStrings;
  // An empty week gives 0, as the reduction starts there.
  const sum = (kind: "input" | "speak" | "writing") => week.reduce((total, day) => total + day[kind], 0);
  // The names also serve as React keys in the bar and in the legend, so they must differ from one
  // another in every language.
  const parts = [
    { name: reading, amount: sum("input"), color: paint.accent },
    { name: speaking, amount: sum("speak"), color: paint.full },
    { name: writing, amount: sum("writing"), color: paint.marker },
  ];
  // The parts share the bar by flexGrow: 600, 300 and 100 seconds take 60, 30 and 10 percent of
  // it. With no study time nothing grows, and the outline colour shows as an empty bar. The total
  // is formed from seconds before rounding, so three parts of 90 seconds read 1 minute each but 4
  // minutes together.
  return (
    <Card style={styles.card}>
      <View style={styles.title}>
        <DefaultText kind="listTitle" style={[styles.name, { color: text }]}>
          {studyTime}
        </DefaultText>
        <DefaultText kind="label" style={{ color: text }}>
          {formatTimeToHour(parts.reduce((total, { amount }) => total + amount, 0))}
        </DefaultText>
        <IconButton icon="help-circle" label={aboutStudyTime} onPress={faqLearningTime} />
      </View>
      <View style={[styles.bar, { backgroundColor: outline }]}>
        {parts.map(({ name, amount, color }) => (
          <View key={name} style={{ flexGrow: amount, backgroundColor: color }} />
        ))}
      </View>
      {parts.map(({ name, amount, color }) => (
        <View key={name} style={styles.row}>
          <View style={[styles.square, { backgroundColor: color }]} />
          <DefaultText kind="translation" style={[styles.name, { color: secondaryText }]}>
            {name.charAt(0).toUpperCase() + name.slice(1)}
          </DefaultText>
          <DefaultText kind="label" style={{ color: text }}>
            {formatTimeToHour(amount)}
          </DefaultText>
        </View>
      ))}
    </Card>
  );
}

/**
 * The title's margin of -10 cancels the card's gap of 10, so the bar follows that row directly.
 * The bar hides its overflow to cut the square ends of the parts to its round corners.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  title: { flexDirection: "row", alignItems: "center", gap: 4, marginVertical: -10, marginRight: -12 },
  name: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  square: { width: 12, height: 12, borderRadius: 4 },
  bar: { flexDirection: "row", height: 12, borderRadius: 6, overflow: "hidden" },
});
