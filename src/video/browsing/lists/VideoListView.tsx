import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { WatchableRow } from "../items/WatchableRow";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  state: ObservableGoVideoListState;
  /** What the learner has watched, where that is known. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  header?: ReactElement;
  /** What to say where there is nothing. */
  emptyText: string;
  onRetry(): void;
  /** For lists that come in pages. */
  onMore?(): void;
  openPopup(video: ObservableGoVideo): void;
}

/** All videos of a list, with its states. */
export const VideoListView = observer(function VideoListView(props: Props) {
  const { theme, screenLayout, state, viewing, header, emptyText, onRetry, onMore, openPopup } = props;
  const videos = [...(state.videoList?.values() ?? [])];
  const fetchState = state.fetchState.get();
  const isWide = screenLayout.width >= 768;
  return (
    <FlatList
      // The number of columns cannot change in a living list.
      key={isWide ? "wide" : "narrow"}
      testID="VIDEO_LIST"
      data={videos}
      numColumns={isWide ? 2 : 1}
      keyExtractor={({ _id }) => _id}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingHorizontal: isWide ? 32 : 16 }]}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <View style={isWide ? styles.half : undefined}>
          <WatchableRow theme={theme} video={item} viewing={viewing} onPress={openPopup} />
        </View>
      )}
      onEndReached={onMore}
      ListEmptyComponent={
        fetchState === ActivityState.ERROR ? (
          <StateView theme={theme} kind="error" onAction={onRetry} />
        ) : state.videoList ? (
          <StateView testID="NO_RESULTS" theme={theme} kind="empty" text={emptyText} />
        ) : (
          <StateView theme={theme} kind="loading" />
        )
      }
      ListFooterComponent={
        videos.length === 0 ? undefined : fetchState === ActivityState.ACTIVE ? (
          <View style={styles.more}>
            <LoadingLines />
          </View>
        ) : fetchState === ActivityState.ERROR ? (
          <StateView theme={theme} kind="error" isCompact onAction={onRetry} />
        ) : undefined
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
  more: { alignItems: "center", padding: 16 },
});
