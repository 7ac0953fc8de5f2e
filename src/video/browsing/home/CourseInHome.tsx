import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { CollectionCard } from "../items/CollectionCard";
import { Shelf } from "../items/Shelf";

interface Props {
  theme: Theme;
  margin: number;
  courseList: readonly ObservableGoCourse[];
  /** What the learner has watched. */
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined;
  seeAllCourse(): void;
  navigateToDetail(course: ObservableGoCourse): void;
}

/** Featured collections of videos. */
export const CourseInHome = observer(function CourseInHome(props: Props) {
  const { theme, margin, courseList, viewing, seeAllCourse, navigateToDetail } = props;
  if (courseList.length === 0) return null;
  return (
    <Shelf
      testID="COLLECTION_LIST"
      theme={theme}
      margin={margin}
      title={strings.VideoCollections}
      onAction={seeAllCourse}
    >
      {courseList.map((course) => (
        <CollectionCard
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

const styles = StyleSheet.create({ card: { width: 300, height: 152 } });
