/*
 * Offers the one thing that can be done with a video's download in its present state: remove it,
 * cancel it, go on with it or start it. The state is read from the download entry, so the observer
 * redraws the button as the download moves on. Presses go to the OfflineVideoDelegate.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { DownloadProgress } from "@/dictionary/offline/downloads/DownloadProgress";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { Button } from "@/ui-framework/controls/Button";
import { findVideoFile } from "./findVideoFile";
import type { OfflineVideoDelegate } from "./OfflineVideoDelegate";

interface Props {
  video: VideoRecord;
  offlineVideoDelegate: OfflineVideoDelegate;
}

/** Keeps a video on the device; while it comes, another press cancels. */
export const SaveVideoButton = observer(function SaveVideoButton(props: Props) {
  const { video, offlineVideoDelegate } = props;
  const { downloads, save, resume, askToDelete } = offlineVideoDelegate;
  // Bridges the time from the press until the entry shows the download, since subtitles and
  // progress are fetched before the video itself.
  const [isStarting, setIsStarting] = useState(false);
  const entry = downloads.getDownloadInfoById(video._id);
  // A video that was never saved has no entry; its status is undefined, and none of the three
  // checks below matches.
  const { status, progress = 0 } = entry?.download ?? {};
  if (status === DownloadStatusType.Downloaded)
    return (
      <Button
        testID="REMOVE_VIDEO_BTN"
        kind="text"
        icon="check-circle"
        text={offlineStrings.savedVideo}
        onPress={() => askToDelete(video._id)}
      />
    );
  if (status === DownloadStatusType.Downloading)
    return (
      <Button
        testID="CANCEL_VIDEO_BTN"
        kind="text"
        icon="x"
        text={formatString(offlineStrings.savingVideo, progress)}
        onPress={() => askToDelete(video._id)}
      />
    );
  if (entry && status === DownloadStatusType.Error)
    return (
      <View style={styles.failed}>
        <DownloadProgress entry={entry} />
        <Button
          testID="RESUME_VIDEO_BTN"
          kind="text"
          icon="refresh-cw"
          text={offlineStrings.goOn}
          onPress={() => void resume(entry)}
        />
      </View>
    );
  // Asked only after the states above, so a video with a download can still be removed or
  // cancelled even if its record no longer names a file.
  if (!findVideoFile(video)) return null;
  const start = () => {
    setIsStarting(true);
    // In finally, so that the button is freed after a failure too.
    void save(video).finally(() => setIsStarting(false));
  };
  return (
    <Button
      testID="SAVE_VIDEO_BTN"
      kind="text"
      icon="download"
      text={strings.popupDownloadTitle}
      busy={isStarting}
      onPress={start}
    />
  );
});

const styles = StyleSheet.create({ failed: { alignItems: "center" } });
