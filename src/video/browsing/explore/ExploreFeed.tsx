import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import type { RootStores } from "@/core/store/RootStores";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VideoRow } from "../../views/VideoRow";
import { browsingStrings } from "../browsingStrings";
import { describeNews } from "./describeNews";
import { ExploreHeader, FIRST_NEWS } from "./ExploreHeader";
import type { ExploreScreenDelegate } from "./ExploreScreenDelegate";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";

export interface ExploreFeedProps {
  theme: Theme;
  screenLayout: Layout;
  margin: number;
  rootStore: RootStores;
  feed: ObservableExploreFeed;
  screenDelegate: ExploreScreenDelegate;
}

/** Everything to read: the newest first, with what helps to find more above it. */
export const ExploreFeed = observer(function ExploreFeed(props: ExploreFeedProps) {
  const { theme, screenLayout, margin, rootStore, feed, screenDelegate } = props;
  const { newsList, newsListArray, fetchState } = feed.newsListState;
  const isLoading = fetchState.get() === ActivityState.ACTIVE;
  const columns = screenLayout.width >= 768 ? 2 : 1;
  return (
    <FlatList
      // The number of columns cannot change in a living list.
      key={columns}
      testID="EXPLORE_SCREEN"
      data={newsListArray.slice(FIRST_NEWS)}
      numColumns={columns}
      keyExtractor={({ _id }) => _id}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      refreshControl={
        <RefreshControl
          refreshing={isLoading && newsList !== null}
          tintColor={getPalette(theme).accent}
          onRefresh={screenDelegate.refresh}
        />
      }
      ListHeaderComponent={<ExploreHeader {...props} />}
      renderItem={({ item }) => (
        <View style={{ width: `${100 / columns}%` }}>
          <VideoRow
            testID={`NEWS_${item._id}`}
            theme={theme}
            image={item.urlToImage}
            title={item.title}
            note={describeNews(item)}
            onPress={() => screenDelegate.goToReaderSearch(item)}
          />
        </View>
      )}
      onEndReached={screenDelegate.getMoreNews}
      ListFooterComponent={
        isLoading ? (
          <View style={styles.more}>
            <LoadingLines />
          </View>
        ) : fetchState.get() === ActivityState.ERROR ? (
          <StateView
            theme={theme}
            kind={rootStore.networkStore.isConnected === false ? "offline" : "error"}
            isCompact
            onAction={screenDelegate.refresh}
          />
        ) : newsListArray.length === 0 ? (
          <StateView theme={theme} kind="empty" isCompact text={browsingStrings.noNews} />
        ) : undefined
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
  more: { alignItems: "center", padding: 16 },
});
