/*
 * Picks the buttons for one download from its status: fetch, remove, or a row for one that has
 * begun and is not finished. As a mobx observer it draws again when the status it read changes.
 * The work itself is left to the callbacks.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { formatString } from "@/core/strings/formatString";
import type { IconPicture } from "@/core/theme/PictureSource";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { offlineStrings } from "../offlineStrings";

interface Props {
  testID: string;
  /** What is downloaded, for screen readers. */
  name: string;
  entry: ObservableDownloadState | undefined;
  onDownload?(): void;
  onResume(): void;
  onDelete(): void;
  /** Gives up a download that is unfinished. */
  onCancel?(): void;
}

const { Downloaded, DownloadIdle, DownloadDelete, Error: Failed } = DownloadStatusType;

/** What can be done about a download right now. */
export const DownloadButtons = observer(function DownloadButtons(props: Props) {
  const { testID, name, entry, onDownload, onResume, onDelete, onCancel } = props;
  // No entry means that nothing was ever asked for, which counts as idle.
  const status = entry?.download.status ?? DownloadIdle;
  const button = (id: string, icon: IconPicture["icon"], label: string, onPress?: () => void) => (
    <IconButton testID={`${id}_${testID}`} icon={icon} label={formatString(label, name)} onPress={onPress} />
  );
  // A deleted item keeps its entry, with a status of its own, and is offered again like a new one.
  if (status === DownloadIdle || status === DownloadDelete)
    return button("DOWNLOAD", "download", offlineStrings.download, onDownload);
  // What passes this check can be empty: a download under way without `onCancel` gets a row with
  // no buttons.
  if (status === Downloaded) return button("DELETE", "trash-2", offlineStrings.remove, onDelete);
  return (
    <View style={styles.buttons}>
      {status === Failed ? button("RESUME", "refresh-cw", offlineStrings.resume, onResume) : null}
      {onCancel ? button("CANCEL", "x", offlineStrings.cancel, onCancel) : null}
    </View>
  );
});

const styles = StyleSheet.create({ buttons: { flexDirection: "row" } });
