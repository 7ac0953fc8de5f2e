/*
 * Shows a unit as a card with picture, number, title and progress. The caller counts the finished
 * lessons; the card sets them against the length of the unit's lesson order, and that ratio drives
 * both the bar and its colour.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CoursePicture } from "../catalogue/CoursePicture";
import { courseStrings } from "../courseStrings";

interface Props {
  /**
   * Handed in by the caller rather than read from the theme context, and passed on to the card and
   * the bar.
   */
  theme: Theme;
  unit: ObservableUnitCourse;
  /** How many of its lessons are finished. */
  finished: number;
  onPress?(): void;
}

/**
 * Not a MobX observer, so a change inside the unit shows when the parent renders again.
 */
export function UnitCard({ theme, unit, finished, onPress }: Props) {
  const { text, note } = getPalette(theme);
  const { length } = unit.lessonOrder;
  // A unit without lessons never counts as done, and its bar stays at 0 instead of dividing by
  // zero. With 3 of 4 finished the bar stands at 75; 5 of 4 would be capped at 100.
  const isDone = length > 0 && finished >= length;
  return (
    <Card testID={`UNIT_${unit._id}`} theme={theme} label={unit.title} style={styles.card} onPress={onPress}>
      <CoursePicture image={unit.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="note" style={{ color: note }}>
          {formatString(courseStrings.unit, unit.index)}
        </DefaultText>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {unit.title}
        </DefaultText>
        <ProgressBar
          theme={theme}
          height={6}
          fillValue={length ? Math.min((finished / length) * 100, 100) : 0}
          color={isDone ? config.styles.successLime : undefined}
          label={unit.title}
        />
        <DefaultText kind="note" style={{ color: note }}>
          {formatString(courseStrings.lessonsDone, finished, length)}
        </DefaultText>
      </View>
    </Card>
  );
}

/**
 * The radius is half the side, which makes the picture round.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 14, padding: 12 },
  picture: { width: 84, height: 84, borderRadius: 42 },
  texts: { flex: 1, gap: 4 },
});
