import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import type { IconPicture } from "@/core/theme/PictureSource";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { offlineStrings } from "../offlineStrings";

interface Props {
  testID: string;
  theme: Theme;
  /** What is downloaded, for screen readers. */
  name: string;
  entry: ObservableDownloadState | undefined;
  onDownload?(): void;
  onPause(): void;
  onResume(): void;
  /** Also cancels. */
  onDelete(): void;
}

const { Downloading, Downloaded, DownloadIdle, DownloadDelete, Error: Failed } = DownloadStatusType;

/** What can be done about a download right now. */
export const DownloadButtons = observer(function DownloadButtons(props: Props) {
  const { testID, theme, name, entry, onDownload, onPause, onResume, onDelete } = props;
  const { status = DownloadDelete, time = 0 } = entry?.download ?? {};
  const isMissing = status === DownloadDelete || (status === DownloadIdle && time === 0);
  const button = (id: string, icon: IconPicture["icon"], label: string, onPress?: () => void) => (
    <IconButton
      testID={`${id}_${testID}`}
      theme={theme}
      icon={icon}
      label={formatString(label, name)}
      onPress={onPress}
    />
  );
  if (isMissing) return button("DOWNLOAD", "download", offlineStrings.download, onDownload);
  return (
    <View style={styles.buttons}>
      {status === Downloading ? button("PAUSE", "pause", offlineStrings.pause, onPause) : null}
      {status === DownloadIdle ? button("RESUME", "play", offlineStrings.resume, onResume) : null}
      {status === Failed ? button("RESUME", "refresh-cw", offlineStrings.resume, onResume) : null}
      {button("DELETE", status === Downloaded ? "trash-2" : "x", offlineStrings.remove, onDelete)}
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { flexDirection: "row" } });
