import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CourseFacts } from "./CourseFacts";
import { CoursePicture } from "./CoursePicture";
import { LearnNowPill } from "./LearnNowPill";

interface Props {
  theme: Theme;
  course: ObservableNewCourse;
  /** The share of its lessons, in percent, that the learner has begun. */
  percent: number;
  /** The course to go on with. */
  isFirst: boolean;
  width: number;
  onPress(course: ObservableNewCourse): void;
}

/** A course that the learner has begun. */
export function LearningCourseCard({ theme, course, percent, isFirst, width, onPress }: Props) {
  const { text, secondaryText } = getPalette(theme);
  return (
    <Card theme={theme} style={[styles.card, { width }]} onPress={() => onPress(course)}>
      <CoursePicture image={course.image} style={[styles.picture, { width: width * 0.36 }]} />
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        <CourseFacts theme={theme} course={course} />
        <View style={styles.progress}>
          <View style={styles.bar}>
            <ProgressBar theme={theme} fillValue={percent} height={6} />
          </View>
          <DefaultText kind="small" style={{ color: secondaryText }}>
            {formatPercent(percent)}
          </DefaultText>
        </View>
        <LearnNowPill theme={theme} isSolid={isFirst} />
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
