import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { get, getDefault } from "@/core/config/remoteSettings";
import { isWide } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { browsingStrings } from "../browsingStrings";
import { arrangeNews } from "./arrangeNews";
import { ExploreHeader } from "./ExploreHeader";
import type { ExploreScreenProps } from "./ExploreScreenProps";
import { NewsRow } from "./NewsRow";
import { useDragEnd } from "./useDragEnd";

/** Everything to read: the newest first, with what helps to find more above it. */
export const ExploreScreen = observer(function ExploreScreen(props: ExploreScreenProps) {
  const { screenLayout, margin, rootStore, feed, screenDelegate } = props;
  const columns = isWide(screenLayout.width) ? 2 : 1;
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
      list={feed.newsListState}
      data={rest}
      isCompact
      numColumns={columns}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      onRefresh={screenDelegate.refresh}
      onRetry={feed.newsListState.isOutdated ? screenDelegate.refresh : undefined}
      header={<ExploreHeader {...props} columns={columns} blocks={blocks} hasMore={rest.length > 0} />}
      renderItem={({ item }) => (
        <NewsRow news={item} columns={columns} onPress={screenDelegate.goToReaderSearch} />
      )}
      empty={<StateView kind="empty" isCompact text={browsingStrings.noNews} />}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 32 },
});
