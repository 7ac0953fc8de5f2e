/*
 * Works out how much of a course has been watched and hands it to CoverCard as a note and a
 * percentage. The videos of all units are matched by id against the viewing map, and without any
 * match the note falls back to a plain count or the difficulty.
 */
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { CoverCard } from "./CoverCard";
import { countVideos } from "./countVideos";

interface Props {
  course: ObservableGoCourse;
  /** What the learner has watched. */
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined;
  style?: StyleProp<ViewStyle>;
  onPress(course: ObservableGoCourse): void;
}

/** A collection of videos, with how far the learner has come. */
export const CollectionCard = observer(function CollectionCard({ course, viewing, style, onPress }: Props) {
  const videos = (course.units ?? []).flatMap(({ dialogs }) => dialogs);
  // The course's own count steps in when no videos are listed. With no units and a dialogCount of
  // 12, the total is 12 while value stays 0, so the note is the plain count.
  const total = videos.length || (course.dialogCount ?? 0);
  // An entry in the map is enough to count as watched. Three of twelve give "3 / 12" and 25
  // percent.
  const value = videos.filter(({ _id }) => viewing?.has(_id)).length;
  const count = total > 0 ? countVideos(total) : course.difficultyDescription;
  return (
    <CoverCard
      testID={`COLLECTION_${course.courseID}`}
      image={course.backdrop}
      title={course.title}
      difficulty={course.difficulty}
      note={value > 0 ? `${value} / ${total} ${strings.chaptersWatched}` : count}
      percent={total > 0 ? (value / total) * 100 : 0}
      style={style}
      onPress={() => onPress(course)}
    />
  );
});
