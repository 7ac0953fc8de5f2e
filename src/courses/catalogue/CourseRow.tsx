import { memo } from "react";
import { StyleSheet, View } from "react-native";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CourseFacts } from "./CourseFacts";
import { CoursePicture } from "./CoursePicture";
import { LearnNowPill } from "./LearnNowPill";

interface Props {
  course: ObservableNewCourse;
  /** There is room for a large picture, and to say what a press does. */
  isWide: boolean;
  onPress(course: ObservableNewCourse): void;
}

/** A course of the catalogue. */
export const CourseRow = memo(function CourseRow({ course, isWide, onPress }: Props) {
  const { text, secondaryText } = usePalette();
  return (
    <Touchable testID={`COURSE_${course._id}`} style={styles.row} onPress={() => onPress(course)}>
      <CoursePicture image={course.image} style={isWide ? styles.large : styles.small} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        {course.description ? (
          <DefaultText kind="translation" numberOfLines={2} style={{ color: secondaryText }}>
            {course.description}
          </DefaultText>
        ) : null}
        <CourseFacts course={course} showsLength />
      </View>
      {isWide ? (
        <View>
          <LearnNowPill />
        </View>
      ) : null}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 8 },
  small: { width: 112, height: 84 },
  large: { width: 132, height: 92 },
  texts: { flex: 1, gap: 4 },
});
