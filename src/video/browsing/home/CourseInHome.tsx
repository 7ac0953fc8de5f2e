/*
 * Shows the featured collections as a shelf of cards, in the given or a shuffled order. The list
 * passes from the props through the memo to the cards; while it is empty, isLoading decides
 * between placeholders and nothing at all.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { shuffle } from "@/core/utils/shuffle";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { Card } from "@/ui-framework/controls/Card";
import { ItemCourseInHomePage } from "../items/ItemCourseInHomePage";
import { Shelf } from "../items/Shelf";

interface Props {
  testID: string;
  margin: number;
  courseList: readonly ObservableGoCourse[];
  isLoading: boolean;
  /** In another order than the editors gave them. */
  isRandom?: boolean;
  /** What the learner has watched. */
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined;
  seeAllCourse(): void;
  navigateToDetail(course: ObservableGoCourse): void;
}

/** Featured collections of videos. */
export const CourseInHome = observer(function CourseInHome(props: Props) {
  const { testID, margin, courseList, isLoading, isRandom, viewing, seeAllCourse, navigateToDetail } = props;
  // Memoised so that the cards keep their shuffled places when something else renders the shelf
  // again. A new list or a changed flag gives a new order.
  const courses = useMemo(() => (isRandom ? shuffle(courseList) : courseList), [isRandom, courseList]);
  const isEmpty = courses.length === 0;
  // An empty list that is still loading goes on to two placeholder cards, without the action to
  // see all; once loading has ended, the title disappears too.
  if (isEmpty && !isLoading) return null;
  return (
    <Shelf
      testID={testID}
      margin={margin}
      title={strings.VideoCollections}
      onAction={isEmpty ? undefined : seeAllCourse}
    >
      {isEmpty
        ? [0, 1].map((key) => <Card key={key} isLoading style={styles.card} />)
        : courses.map((course) => (
            <ItemCourseInHomePage
              key={course.courseID}
              course={course}
              viewing={viewing}
              style={styles.card}
              onPress={navigateToDetail}
            />
          ))}
    </Shelf>
  );
});

/**
 * Placeholders and real cards share this size, so the shelf keeps its card width when the courses
 * arrive.
 */
const styles = StyleSheet.create({ card: { width: 280, minHeight: 168 } });
