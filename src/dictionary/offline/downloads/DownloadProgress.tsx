/*
 * Shows one line of text about a download and, while bytes arrive, a bar below it. The entry's
 * status picks the text, which also serves as the label of the bar.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { formatString } from "@/core/strings/formatString";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { offlineStrings } from "../offlineStrings";

/** As a person reads it: "0.4", "12". */
function toMegabytes(bytes: number): string {
  // Megabytes are decimal here: 9,437,184 bytes read "9.4".
  const size = bytes / 1_000_000;
  // Below 10 one decimal is kept, and at least 0.1 is shown: 40,000 bytes would round to 0 but
  // read "0.1". Exactly 0 skips that minimum.
  return size > 0 && size < 10 ? String(Math.max(0.1, Math.round(size * 10) / 10)) : String(Math.round(size));
}

/** How far a download is, and how much space it takes. */
function describeDownload({ download, isStorageFull }: ObservableDownloadState): string {
  const { status, progress, size } = download;
  switch (status) {
    case DownloadStatusType.Downloading:
      // A first attempt has size 0 until bytes are reported; a resumed one starts with the size it
      // had.
      if (size === 0) return offlineStrings.starting;
      // If the server tells no length, progress stays 0 and the size is what has been written so
      // far.
      return formatString(offlineStrings.progress, progress, toMegabytes(size));
    case DownloadStatusType.Downloaded:
      return formatString(offlineStrings.size, toMegabytes(size));
    case DownloadStatusType.Error:
      return isStorageFull ? delegateStrings.storageFull : offlineStrings.failed;
    default:
      return "";
  }
}

interface Props {
  entry: ObservableDownloadState;
}

/** A view of its own, so that bytes that arrive draw nothing else again. */
export const DownloadProgress = observer(function DownloadProgress({ entry }: Props) {
  const { download } = entry;
  const { note, error } = usePalette();
  const text = describeDownload(entry);
  if (!text) return null;
  const isFailed = download.status === DownloadStatusType.Error;
  return (
    <View style={styles.progress}>
      <DefaultText kind="note" style={{ color: isFailed ? error : note }}>
        {text}
      </DefaultText>
      {download.status === DownloadStatusType.Downloading ? (
        <ProgressBar height={6} fillValue={download.progress} label={text} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ progress: { gap: 4 } });
