import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { describeCollection } from "../collection/describeCollection";
import { CoverCard } from "./CoverCard";

interface Props {
  course: ObservableGoCourse;
  /** What the learner has watched. */
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined;
  /** Tells the progress also before the first video is finished. */
  showsProgress?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(course: ObservableGoCourse): void;
}

/** A collection of videos, with how far the learner has come. */
export const ItemCourseInHomePage = observer(function ItemCourseInHomePage(props: Props) {
  const { course, viewing, showsProgress, style, onPress } = props;
  return (
    <CoverCard
      {...describeCollection(course, viewing, showsProgress)}
      testID={`COLLECTION_${course.courseID}`}
      image={course.backdrop}
      style={style}
      onPress={() => onPress(course)}
    />
  );
});
