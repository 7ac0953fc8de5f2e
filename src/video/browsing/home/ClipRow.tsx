/*
 * Lays out the clips of one feed row side by side, each as a full film or as a cover card
 * depending on the kind of its entry. Both kinds hand their video to the same openPopup when
 * pressed.
 */
import { StyleSheet, View } from "react-native";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { CoverCard } from "../items/CoverCard";
import { describeVideo } from "../items/describeVideo";
import { FilmFullWidth } from "../items/FilmFullWidth";
import type { FeedEntry } from "./ObservableHomeFeed";

interface Props {
  entries: readonly FeedEntry[];
  columns: number;
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  openPopup(video: ObservableGoVideo): void;
}

/** Single clips: a large picture for those to stumble upon, a line for each of the others. */
export function ClipRow({ entries, columns, viewing, openPopup }: Props) {
  // Drops entries of other kinds and those without a video. Copying the video into the new object
  // lets the type checker know that it is present further down.
  const clips = entries.flatMap((entry) =>
    (entry._id === "videoList" || entry._id === "clip") && entry.video
      ? { ...entry, video: entry.video }
      : [],
  );
  if (clips.length === 0) return null;
  // The width follows from columns, not from the number of clips: with two columns, a lone clip in
  // the last row still takes 50% and does not stretch.
  return (
    <View style={styles.row}>
      {clips.map(({ _id, video }) => (
        <View key={video._id} style={{ width: `${100 / columns}%` }}>
          <View style={styles.clip}>
            {_id === "clip" ? (
              <FilmFullWidth video={video} viewing={viewing} onPress={openPopup} />
            ) : (
              <CoverCard
                image={video.backdrop}
                title={video.title}
                difficulty={video.difficulty}
                note={describeVideo(video)}
                style={styles.cover}
                onPress={() => openPopup(video)}
              />
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The negative margin cancels the padding of the outer clips, so pictures stand 16 apart while the
 * row stays flush with its surroundings.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", marginHorizontal: -8 },
  clip: { paddingHorizontal: 8 },
  cover: { aspectRatio: 16 / 9, marginBottom: 16 },
});
