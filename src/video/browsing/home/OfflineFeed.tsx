/*
 * Lists the finished downloads while there is no network, or shows a lone state view when there
 * are none. Records from the download store are converted to the video type that FilmFullWidth
 * draws and the home delegate opens. Both views offer a connection check and show it as loading
 * while it runs.
 */
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { getListMargin, isWide } from "@/core/theme/measures";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import { StateView } from "@/ui-framework/controls/StateView";
import { useConnectionCheck } from "@/ui-framework/controls/useConnectionCheck";
import { browsingStrings } from "../browsingStrings";
import { FilmFullWidth } from "../items/FilmFullWidth";
import type { MaterialProps } from "../material/MaterialScreenDelegate";

/** The videos that are on the device: no other could be played. */
export const OfflineFeed = observer(function OfflineFeed(props: MaterialProps) {
  const { observableScreen, screenDelegate, rootStore } = props;
  const { home, screenLayout } = observableScreen;
  // The hook stands before the early return, so it runs on each render whether or not there are
  // videos.
  const { isChecking, check } = useConnectionCheck(screenDelegate.home.checkConnection);
  const kind = isChecking ? "loading" : "offline";
  // Each element is a pair, and its second half describes the download. An empty array makes
  // flatMap drop an entry that is unfinished or has no video information.
  const videos = rootStore.downloadStore.getListVideo.flatMap(([, { isDownloaded, videoInfo }]) =>
    isDownloaded && videoInfo ? convertToObservableGoVideo(videoInfo) : [],
  );
  if (videos.length === 0) return <StateView kind={kind} text={browsingStrings.noneKept} onAction={check} />;
  // This also sets the width of a cell: 100 / 2 gives 50%, so a lone last video keeps to its half
  // and does not stretch across the row.
  const columns = isWide(screenLayout.width) ? 2 : 1;
  return (
    <FlatList
      // The list cannot change its columns.
      key={columns}
      testID="DOWNLOADED_LIST"
      data={videos}
      numColumns={columns}
      keyExtractor={({ _id }) => _id}
      contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(screenLayout.width) - GAP }]}
      ListHeaderComponent={
        <View style={styles.note}>
          <StateView isCompact kind={kind} text={browsingStrings.keptVideos} onAction={check} />
        </View>
      }
      renderItem={({ item }) => (
        <View style={[styles.video, { width: `${100 / columns}%` }]}>
          <FilmFullWidth
            video={item}
            viewing={home.watchedVideos.videoInfoList}
            onPress={screenDelegate.home.openVideo}
          />
        </View>
      )}
    />
  );
});

/**
 * Padding on either side of a video, which puts neighbours 16 apart. The list takes it off its own
 * margin, so a margin of 20 becomes 12 + 8 and the outer edge stays in place. The styles below
 * read it as the module loads, so it must be declared before them.
 */
const GAP = 8;

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
  note: { paddingHorizontal: GAP, paddingBottom: 16 },
  video: { paddingHorizontal: GAP },
});
