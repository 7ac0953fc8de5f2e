import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { isWide } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { courseStrings } from "../courseStrings";
import type { CatalogueProps } from "./CatalogueProps";
import { getCoursePercent, isCourseFinished } from "./getCoursePercent";
import { LearningCourseCard } from "./LearningCourseCard";

interface Props extends CatalogueProps {
  /** The cards stand in a column of their own, and not in a row above the list. */
  isColumn?: boolean;
}

const GAP = 16;

/** What the learner is studying, or could begin next. */
export const LearningCourses = observer(function LearningCourses(props: Props) {
  const { observableScreen, screenDelegate, courseStore, margin, isColumn = false } = props;
  const { newCourseList, screenLayout } = observableScreen;
  const { learningCourseArr } = newCourseList;
  if (learningCourseArr.length === 0) return null;
  const full = screenLayout.width - 2 * margin;
  // A second card that looks in from the side says that there is more.
  const inRow = isWide(screenLayout.width)
    ? (full - GAP) / 2
    : learningCourseArr.length === 1
      ? full
      : full * 0.92;
  return (
    <View style={isColumn ? styles.column : undefined}>
      <ScrollView
        horizontal={!isColumn}
        showsHorizontalScrollIndicator={false}
        style={isColumn ? undefined : [styles.row, { marginHorizontal: -margin }]}
        testID="LEARNING_COURSES"
        contentContainerStyle={isColumn ? styles.stack : [styles.cards, { paddingHorizontal: margin }]}
      >
        {learningCourseArr.map((course, index) => (
          <LearningCourseCard
            key={course._id}
            course={course}
            percent={getCoursePercent(courseStore, course)}
            isFinished={isCourseFinished(courseStore, course)}
            isFirst={index === 0}
            width={isColumn ? "100%" : inRow}
            onPress={screenDelegate.navigateCourseDetailNew}
          />
        ))}
        {screenDelegate.hasMoreLearningCourses ? (
          <Button
            testID="ALL_LEARNING_COURSES_BTN"
            kind="tinted"
            text={courseStrings.allBegun}
            style={styles.all}
            onPress={screenDelegate.showAllLearningCourses}
          />
        ) : null}
      </ScrollView>
      {/* They come after the list, to where its first course was. */}
      <TouchRest />
    </View>
  );
});

const styles = StyleSheet.create({
  column: { flex: 1 },
  row: { flexGrow: 0 },
  cards: { gap: GAP, paddingBottom: 8 },
  stack: { gap: GAP, paddingTop: 8, paddingBottom: 32 },
  all: { alignSelf: "center" },
});
