import { StyleSheet, View } from "react-native";
import { formatPercent } from "@/core/text/formatPercent";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CourseFacts } from "./CourseFacts";
import { CoursePicture } from "./CoursePicture";
import { LearnNowPill } from "./LearnNowPill";

/** The share of a course's lessons, in percent, that the learner has finished. */
export const getCoursePercent = (lessons = 0, total = 0): number =>
  total ? Math.min(Math.round((lessons / total) * 100), 100) : 0;

interface Props {
  course: ObservableNewCourse;
  /** The share of its lessons, in percent, that the learner has finished. */
  percent: number;
  /** The course to go on with. */
  isFirst: boolean;
  width: number;
  onPress(course: ObservableNewCourse): void;
}

/** A course that the learner has begun. */
export function LearningCourseCard({ course, percent, isFirst, width, onPress }: Props) {
  const { text, secondaryText } = usePalette();
  return (
    <Card style={[styles.card, { width }]} onPress={() => onPress(course)}>
      <CoursePicture image={course.image} style={[styles.picture, { width: width * 0.36 }]} />
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        <CourseFacts course={course} />
        <View style={styles.progress}>
          <View style={styles.bar}>
            <ProgressBar fillValue={percent} height={6} />
          </View>
          <DefaultText kind="small" style={{ color: secondaryText }}>
            {formatPercent(percent)}
          </DefaultText>
        </View>
        <LearnNowPill isSolid={isFirst} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: 16, padding: 12 },
  picture: { minHeight: 132, borderRadius: 12 },
  texts: { flex: 1, justifyContent: "center", gap: 8 },
  progress: { flexDirection: "row", alignItems: "center", gap: 8 },
  bar: { flex: 1 },
});
