import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { CoverCard } from "../items/CoverCard";
import { countVideos } from "../items/countVideos";
import { Shelf } from "../items/Shelf";

interface Props {
  theme: Theme;
  margin: number;
  courseList: readonly ObservableGoCourse[];
  /** What the learner has watched. */
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined;
  seeAllCourse?(): void;
  navigateToDetail(course: ObservableGoCourse): void;
}

/** The featured collections of videos. */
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
      {courseList.map((course) => {
        const videos = (course.units ?? []).flatMap(({ dialogs }) => dialogs);
        const total = videos.length || (course.dialogCount ?? 0);
        const value = videos.filter(({ _id }) => viewing?.has(_id)).length;
        return (
          <CoverCard
            key={course.courseID}
            testID={`COLLECTION_${course.courseID}`}
            image={course.backdrop}
            title={course.title}
            difficulty={course.difficulty}
            note={value > 0 ? `${value} / ${total} ${strings.chaptersWatched}` : countVideos(total)}
            percent={total > 0 ? (value / total) * 100 : 0}
            style={styles.card}
            onPress={() => navigateToDetail(course)}
          />
        );
      })}
    </Shelf>
  );
});

const styles = StyleSheet.create({ card: { width: 300, height: 152 } });
