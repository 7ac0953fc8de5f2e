import { observer } from "mobx-react-lite";
import { useState } from "react";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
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
  const { downloads, save, askToDelete } = offlineVideoDelegate;
  const [isStarting, setIsStarting] = useState(false);
  const { status, progress = 0 } = downloads.getDownloadInfoById(video._id)?.download ?? {};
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
  if (!findVideoFile(video)) return null;
  const start = () => {
    setIsStarting(true);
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
