import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { describeDownload } from "./describeDownload";

interface Props {
  theme: Theme;
  entry: ObservableDownloadState;
}

/** A view of its own, so that bytes that arrive draw nothing else again. */
export const DownloadProgress = observer(function DownloadProgress({ theme, entry }: Props) {
  const { download } = entry;
  const { note, error } = getPalette(theme);
  const text = describeDownload(download);
  if (!text) return null;
  const isFailed = download.status === DownloadStatusType.Error;
  return (
    <View style={styles.progress}>
      <DefaultText kind="note" style={{ color: isFailed ? error : note }}>
        {text}
      </DefaultText>
      {download.status === DownloadStatusType.Downloading ? (
        <ProgressBar theme={theme} height={6} fillValue={download.progress} label={text} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ progress: { gap: 4 } });
