/*
 * Draws one row of the list of kept videos: a card that opens the video, the state of its
 * download, the buttons for it and, on request, the description. The row observes its entry, so it
 * redraws when something it has read there changes. Presses go out through the screen delegate:
 * opening and resuming to its own methods, deleting and cancelling to the offline delegate it
 * holds. Only the open or closed description is kept here, and it is forgotten when the row
 * unmounts.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { fade } from "@/core/theme/changeColor";
import { DownloadButtons } from "@/dictionary/offline/downloads/DownloadButtons";
import { DownloadProgress } from "@/dictionary/offline/downloads/DownloadProgress";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { describeSubject } from "../browsing/items/describeVideo";
import { VideoCard } from "../views/VideoCard";
import type { OfflineVideoScreenDelegate } from "./OfflineVideoScreenDelegate";

interface Props {
  /**
   * Passed whole and not as plain values, so that MobX tracks what is read of it in this row.
   */
  entry: ObservableDownloadState;
  screenDelegate: OfflineVideoScreenDelegate;
}

/** A downloaded video, or one that is still on its way. */
export const ItemDownload = observer(function ItemDownload({ entry, screenDelegate }: Props) {
  // Both hooks stand before the early return, since React needs the same hooks in the same order
  // at every render, also when videoInfo comes later.
  const { secondaryText } = usePalette();
  const [isShowDes, setIsShowDes] = useState(false);
  const { _id, videoInfo } = entry;
  if (!videoInfo) return null;
  // The backdrop wins over the image, and an empty one falls through to the next. A duration of 0
  // counts as unknown and shows no time.
  const { image, backdrop, duration, description } = videoInfo;
  const title = videoInfo.title ?? "";
  const { askToDelete } = screenDelegate.offlineVideoDelegate;
  const resume = () => void screenDelegate.onDownload(entry);
  // Deleting and cancelling lead to the same method, which decides by the state of the download
  // whether to ask first.
  return (
    <Card testID={`OFFLINE_VIDEO_${_id}`} style={styles.card}>
      <VideoCard
        testID={`PLAY_${_id}`}
        image={backdrop || image || ""}
        title={title}
        duration={duration ? formatTimeFromDuration(duration) : undefined}
        difficulty={videoInfo.difficulty ?? 0}
        note={describeSubject(videoInfo)}
        badge={<PlayMark />}
        onPress={() => screenDelegate.navigateToVideoInfoScreen(videoInfo)}
      />
      <View style={styles.end}>
        <View style={styles.progress}>
          <DownloadProgress entry={entry} />
        </View>
        {description ? (
          <IconButton
            testID={`DESCRIPTION_${_id}`}
            icon={isShowDes ? "chevron-up" : "chevron-down"}
            label={formatString(offlineStrings.showDescription, title)}
            onPress={() => setIsShowDes(!isShowDes)}
          />
        ) : null}
        <DownloadButtons
          testID={_id}
          name={title}
          entry={entry}
          onResume={resume}
          onDelete={() => askToDelete(_id)}
          onCancel={() => askToDelete(_id)}
        />
      </View>
      {isShowDes ? (
        <DefaultText kind="note" style={[styles.description, { color: secondaryText }]}>
          {description}
        </DefaultText>
      ) : null}
    </Card>
  );
});

/** In the middle of a picture: a tap leads to the video. */
const PlayMark = () => (
  <View style={[StyleSheet.absoluteFill, styles.middle]}>
    <View style={[styles.middle, styles.disc]}>
      <Feather name="play" size={16} color={paint.white} style={styles.icon} />
    </View>
  </View>
);

/**
 * The disc is a circle because its radius is half its width: 32 / 2 = 16.
 */
const styles = StyleSheet.create({
  card: { flex: 1, paddingVertical: 4, paddingLeft: 12, paddingRight: 8 },
  end: { flexDirection: "row", alignItems: "center" },
  progress: { flex: 1, paddingRight: 8 },
  description: { paddingBottom: 12 },
  middle: { alignItems: "center", justifyContent: "center" },
  disc: { width: 32, height: 32, borderRadius: 16, backgroundColor: fade(paint.shade, 0.3) },
  // A triangle looks centred a little right of the middle.
  icon: { marginLeft: 2 },
});
