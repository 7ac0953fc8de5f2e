import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { shuffle } from "@/core/utils/shuffle";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { Card } from "@/ui-framework/controls/Card";
import { ItemCourseInHomePage } from "../items/ItemCourseInHomePage";
import { Shelf } from "../items/Shelf";

interface Props {
  testID: string;
  theme: Theme;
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
  const { testID, theme, margin, courseList, isLoading, isRandom, viewing, seeAllCourse, navigateToDetail } =
    props;
  const courses = useMemo(() => (isRandom ? shuffle(courseList) : courseList), [isRandom, courseList]);
  const isEmpty = courses.length === 0;
  if (isEmpty && !isLoading) return null;
  return (
    <Shelf
      testID={testID}
      theme={theme}
      margin={margin}
      title={strings.VideoCollections}
      onAction={isEmpty ? undefined : seeAllCourse}
    >
      {isEmpty
        ? [0, 1].map((key) => <Card key={key} theme={theme} isLoading style={styles.card} />)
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

const styles = StyleSheet.create({ card: { width: 280, minHeight: 168 } });
