/*
 * Draws a pressable card for a course with its picture, title, level and a line on how far the
 * learner is. It computes no progress itself: LearningCourses, which is an observer, works out
 * percent and isFinished and hands them in. These two together choose what the line says, and
 * isFinished alone decides whether the pill is shown.
 */
import Feather from "@expo/vector-icons/Feather";
import { type DimensionValue, StyleSheet, View } from "react-native";
import { formatPercent } from "@/core/text/formatPercent";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { courseStrings } from "../courseStrings";
import { lessonStrings } from "../lessonStrings";
import { CourseFacts } from "./CourseFacts";
import { CoursePicture } from "./CoursePicture";
import { LearnNowPill } from "./LearnNowPill";

interface Props {
  course: ObservableNewCourse;
  /** The share of its lessons, in percent, that the learner has finished. Nothing for a course that is not begun. */
  percent: number | undefined;
  /** With its final exam, where it has one. */
  isFinished: boolean;
  /** The course to go on with. */
  isFirst: boolean;
  /**
   * A number in the sideways row, where cards are measured against the screen, and "100%" in a
   * column.
   */
  width: DimensionValue;
  onPress(course: ObservableNewCourse): void;
}

/** A course that the learner has begun, or could begin next. */
export function LearningCourseCard({ course, percent, isFinished, isFirst, width, onPress }: Props) {
  // The line below the facts is chosen in order: an undefined percent means up next, 100 without
  // isFinished means that the exam is left, isFinished gives the check mark, and anything else,
  // such as 60, gives the bar with its figure. The comparison is with undefined because 0 must get
  // an empty bar and not the up-next label.
  const { text, secondaryText, accentText, success } = usePalette();
  return (
    <Card style={[styles.card, { width }]} onPress={() => onPress(course)}>
      <CoursePicture image={course.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        <CourseFacts course={course} />
        {percent === undefined || (percent === 100 && !isFinished) ? (
          <DefaultText kind="label" style={{ color: accentText }}>
            {percent === undefined ? courseStrings.upNext : courseStrings.examLeft}
          </DefaultText>
        ) : isFinished ? (
          <View style={styles.progress}>
            <Feather name="check-circle" size={20} color={success} />
            <DefaultText kind="label" style={{ color: success }}>
              {lessonStrings.finished}
            </DefaultText>
          </View>
        ) : (
          <View style={styles.progress}>
            <View style={styles.bar}>
              <ProgressBar fillValue={percent} height={6} />
            </View>
            <DefaultText kind="small" style={{ color: secondaryText }}>
              {formatPercent(percent)}
            </DefaultText>
          </View>
        )}
        {isFinished ? null : <LearnNowPill isSolid={isFirst} />}
      </View>
    </Card>
  );
}

/**
 * CoursePicture applies the given style last, so the radius here replaces its own. The minHeight
 * keeps the picture from shrinking beside a short title.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: 16, padding: 12 },
  picture: { width: "38%", minHeight: 132, borderRadius: 12 },
  texts: { flex: 1, justifyContent: "center", gap: 8 },
  progress: { flexDirection: "row", alignItems: "center", gap: 8 },
  bar: { flex: 1 },
});
