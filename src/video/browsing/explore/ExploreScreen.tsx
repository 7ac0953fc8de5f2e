import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { get, getDefault } from "@/core/config/remoteSettings";
import type { Theme } from "@/core/enums/Theme";
import type { RootStores } from "@/core/store/RootStores";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { useDragEnd } from "@/ui-framework/lists/useDragEnd";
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
  /** Called once, when the learner has gone far down without finding something to read. */
  showChat?(): void;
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
  const [chatOffset] = useState(() => get("numberShowChatNews") || getDefault("numberShowChatNews"));
  const hasShownChat = useRef(false);
  const dragging = useDragEnd((offset) => {
    if (offset <= chatOffset || hasShownChat.current) return;
    hasShownChat.current = true;
    props.showChat?.();
  });
  return (
    <PagedListView
      {...dragging}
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
