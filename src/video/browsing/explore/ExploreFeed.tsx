/*
 * Draws the explore page as one paged list, with the header above the articles. The list state in
 * feed supplies the rows and the paging, and the delegate handles refreshing and opening an
 * article. Being an observer, the component renders again when the observable state it reads
 * changes.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { RootStores } from "@/core/store/RootStores";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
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
  /**
   * Not read here; it reaches the header with the other props through the spread.
   */
  rootStore: RootStores;
  feed: ObservableExploreFeed;
  screenDelegate: ExploreScreenDelegate;
}

/** Everything to read: the newest first, with what helps to find more above it. */
export const ExploreFeed = observer(function ExploreFeed(props: ExploreFeedProps) {
  // The rows begin after the first FIRST_NEWS articles of the list. A retry refreshes everything
  // while the list is outdated; otherwise no handler of this component's own is passed.
  const { theme, screenLayout, margin, feed, screenDelegate } = props;
  // Two columns from a width of 768 on, each row then taking 50%; at 767 there is one at 100%. The
  // same number must go to the list and into the row width, or the rows will not fill the line.
  const columns = screenLayout.width >= 768 ? 2 : 1;
  return (
    <PagedListView
      testID="EXPLORE_SCREEN"
      theme={theme}
      list={feed.newsListState}
      data={feed.newsListState.newsListArray.slice(FIRST_NEWS)}
      isCompact
      numColumns={columns}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      onRefresh={screenDelegate.refresh}
      onRetry={feed.newsListState.isOutdated ? screenDelegate.refresh : undefined}
      header={<ExploreHeader {...props} />}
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
      empty={<StateView theme={theme} kind="empty" isCompact text={browsingStrings.noNews} />}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
});
