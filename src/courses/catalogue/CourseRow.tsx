/*
 * Shows one course as a touchable row of picture, texts and, where there is room, the pill that
 * names the action. CourseCatalogue sets isWide by the width of a column, not of the screen.
 */
import { observer } from "mobx-react-lite";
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
  /** What the course is about, where that is not to be read as the course has it. */
  getDescription?(course: ObservableNewCourse): string;
  /**
   * Gets the course back, so one handler can serve all rows.
   */
  onPress(course: ObservableNewCourse): void;
}

/** A course of the catalogue. */
export const CourseRow = observer(function CourseRow({ course, isWide, getDescription, onPress }: Props) {
  const { text, secondaryText } = usePalette();
  // A given getDescription has the last word: if it returns an empty text, the line is left out
  // and the course's own description does not step in.
  const description = getDescription ? getDescription(course) : course.description;
  return (
    <Touchable testID={`COURSE_${course._id}`} style={styles.row} onPress={() => onPress(course)}>
      <CoursePicture image={course.image} style={isWide ? styles.large : styles.small} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        {description ? (
          <DefaultText kind="translation" numberOfLines={2} style={{ color: secondaryText }}>
            {description}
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

/**
 * The pill aligns itself to the start, so in this centred row it would stick to the top; the plain
 * View around it is centred in its place.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: 14, paddingVertical: 8 },
  small: { width: 112, height: 84 },
  large: { width: 132, height: 92 },
  texts: { flex: 1, gap: 4 },
});
