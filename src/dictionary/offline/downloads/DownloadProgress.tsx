import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { describeDownload } from "./describeDownload";

interface Props {
  entry: ObservableDownloadState;
}

/** A view of its own, so that bytes that arrive draw nothing else again. */
export const DownloadProgress = observer(function DownloadProgress({ entry }: Props) {
  const { download } = entry;
  const { note, error } = usePalette();
  const text = describeDownload(download);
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
