/*
 * Draws the home feed as one list, or puts the offline list or an error view in its place. The
 * entries come from listVideoScroll in the feed state, toRows groups them into rows, and FeedRow
 * draws each row with the column count. Fetching is left to the screen delegate, whose refresh
 * serves the pull gesture and both error views. As an observer, the component draws again when an
 * observable it has read changes.
 */
import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { getListMargin, isWide } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { paint } from "@/ui-framework/styles/paint";
import type { MaterialProps } from "../material/MaterialScreenDelegate";
import { FeedRow } from "./FeedRow";
import type { FeedEntry } from "./ObservableHomeFeed";
import { OfflineFeed } from "./OfflineFeed";

/** Clips stand side by side where there is room for it; everything else has a row of its own. */
function toRows(entries: readonly FeedEntry[], columns: number): FeedEntry[][] {
  const rows: FeedEntry[][] = [];
  for (const entry of entries) {
    const last = rows.at(-1);
    const isSingle = entry._id === "videoList" || entry._id === "clip";
    // With two columns, three clips in a row become [clip, clip] and [clip]. A clip after a
    // videoList starts a new row, because the ids must match. With one column the length test
    // always fails, since a row is created with one entry in it.
    if (last && isSingle && last.length < columns && last[0]?._id === entry._id) last.push(entry);
    else rows.push([entry]);
  }
  return rows;
}

/** A row loads its pictures when it is drawn. */
const LITTLE_AHEAD = { initialNumToRender: 4, windowSize: 2 };

/** Everything to watch, in one column. */
export const HomeFeed = observer(function HomeFeed(props: MaterialProps) {
  const { observableScreen, rootStore } = props;
  const { home: screenDelegate } = props.screenDelegate;
  const { home, screenLayout } = observableScreen;
  const { highLightVideos, recentlyAddedVideos, videoByCategory, listVideoScroll } = home;
  const lists = [highLightVideos, recentlyAddedVideos, videoByCategory];
  // One failed part out of the four is enough. Whether the error replaces the feed or only heads
  // it depends on isEmpty.
  const hasFailed = [
    highLightVideos.fetchState,
    recentlyAddedVideos.fetchState,
    videoByCategory.fetchState.get(),
    screenDelegate.courses.fetchState.get(),
  ].includes(ActivityState.ERROR);
  // A list that has not come yet and one that came back empty count alike. Courses are left out,
  // so a failure with nothing but courses loaded still gives the full error view.
  const isEmpty = lists.every(({ videoList }) => !videoList?.size);
  const columns = isWide(screenLayout.width) ? 2 : 1;
  // Only an explicit false leads offline; a state that is not known yet goes on to the feed. This
  // stands before the error test, so that without a network the downloads win over a failed fetch.
  if (rootStore.networkStore.isConnected === false) return <OfflineFeed {...props} />;
  if (hasFailed && isEmpty) return <StateView kind="error" onAction={screenDelegate.refresh} />;
  return (
    <FlatList
      testID="VIDEO_LIST"
      {...(screenDelegate.isLight && LITTLE_AHEAD)}
      data={toRows(listVideoScroll, columns)}
      keyExtractor={([entry], index) => `${entry?._id}_${index}`}
      contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(screenLayout.width) }]}
      refreshControl={
        <RefreshControl
          refreshing={highLightVideos.isRefreshing}
          tintColor={paint.accent}
          onRefresh={() => highLightVideos.refresh(screenDelegate.refresh)}
        />
      }
      ListHeaderComponent={
        hasFailed ? (
          <View style={styles.failure}>
            <StateView kind="error" onAction={screenDelegate.refresh} isCompact />
          </View>
        ) : undefined
      }
      renderItem={({ item }) => <FeedRow {...props} entries={item} columns={columns} />}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
  failure: { paddingBottom: 16 },
});
