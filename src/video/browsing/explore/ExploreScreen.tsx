import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { RootStores } from "@/core/store/RootStores";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { browsingStrings } from "../browsingStrings";
import { arrangeNews } from "./arrangeNews";
import { ExploreHeader } from "./ExploreHeader";
import type { ExploreScreenDelegate } from "./ExploreScreenDelegate";
import { NewsRow } from "./NewsRow";
import type { ObservableExploreFeed } from "./ObservableExploreFeed";

export interface ExploreScreenProps {
  theme: Theme;
  screenLayout: Layout;
  margin: number;
  rootStore: RootStores;
  feed: ObservableExploreFeed;
  screenDelegate: ExploreScreenDelegate;
  onClickScan(): void;
  onClickPDF(): void;
}

/** Everything to read: the newest first, with what helps to find more above it. */
export const ExploreScreen = observer(function ExploreScreen(props: ExploreScreenProps) {
  const { theme, screenLayout, margin, rootStore, feed, screenDelegate } = props;
  const columns = screenLayout.width >= 768 ? 2 : 1;
  const isOffline = rootStore.networkStore.isConnected === false;
  const { blocks, rest } = arrangeNews(feed.newsListState.newsListArray, screenDelegate.sortedTopics, [
    ...(isOffline ? [] : feed.latestListState.newsListArray),
    ...feed.suggestListState.newsListArray,
  ]);
  return (
    <PagedListView
      testID="EXPLORE_SCREEN"
      theme={theme}
      list={feed.newsListState}
      data={rest}
      isCompact
      numColumns={columns}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      onRefresh={screenDelegate.refresh}
      onRetry={feed.newsListState.isOutdated ? screenDelegate.refresh : undefined}
      header={<ExploreHeader {...props} columns={columns} blocks={blocks} hasMore={rest.length > 0} />}
      renderItem={({ item }) => (
        <NewsRow theme={theme} news={item} columns={columns} onPress={screenDelegate.goToReaderSearch} />
      )}
      empty={<StateView theme={theme} kind="empty" isCompact text={browsingStrings.noNews} />}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
});
