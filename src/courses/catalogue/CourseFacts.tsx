/*
 * Draws one wrapping line with the level tag of a course and, on request, its number of lessons.
 * CourseRow asks for the number, LearningCourseCard does not.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { countText } from "@/core/strings/countText";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LearnerLevelTag } from "@/ui-framework/controls/LearnerLevelTag";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { courseStrings } from "../courseStrings";

interface Props {
  /**
   * Its level goes through Number, and whatever gives NaN or 0 becomes 1: a level of "3" is shown
   * as 3, an absent one as 1.
   */
  course: ObservableNewCourse;
  showsLength?: boolean;
}

/** For whom a course is, and how long it is. */
export const CourseFacts = observer(function CourseFacts({ course, showsLength }: Props) {
  const { text, note } = usePalette();
  const { lesson, lessons } = courseStrings;
  // Zero or an absent count leaves the text out, rather than saying that there are no lessons.
  const { numLesson } = course;
  return (
    <View style={styles.row}>
      <View style={styles.level}>
        <LearnerLevelTag
          level={Number(course.level) || 1}
          showDisplayName
          textStyle={[styles.name, { color: text }]}
        />
      </View>
      {showsLength && numLesson ? (
        <DefaultText kind="note" style={{ color: note }}>
          {countText(numLesson, lesson, lessons)}
        </DefaultText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12, rowGap: 2 },
  level: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1, fontWeight: "600" },
});
