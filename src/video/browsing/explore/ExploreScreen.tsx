/*
 * Draws the reading feed as one paged list, with the header and its blocks above the articles.
 * Each render passes the feed's lists through arrangeNews, so an article in the header is left out
 * of the rows below. Scrolling goes through useDragEnd, which reports an offset that may open the
 * chat. Loading, refreshing and opening articles are left to the screen delegate.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from "react-native";
import { get, getDefault } from "@/core/config/remoteSettings";
import { getListMargin, isWide } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { browsingStrings } from "../browsingStrings";
import type { MaterialProps } from "../material/MaterialScreenDelegate";
import { arrangeNews } from "./arrangeNews";
import { ExploreHeader } from "./ExploreHeader";
import { NewsRow } from "./NewsRow";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const REST = 400;

/**
 * The properties that make a list tell how far down the learner has let go of it. Wheels and browsers report no
 * drags: there it is where the list comes to rest.
 */
function useDragEnd(onDragEnd: (offset: number) => void) {
  // Turns true with the first drag and stays so; from then on onScroll leaves the reporting to
  // onScrollEndDrag, so one gesture is not reported twice.
  const reportsDrags = useRef(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer still pending at unmount would call onDragEnd for a screen that is gone.
  useEffect(() => () => clearTimeout(resting.current), []);
  return {
    onScrollBeginDrag() {
      reportsDrags.current = true;
      clearTimeout(resting.current);
    },
    onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => onDragEnd(nativeEvent.contentOffset.y),
    onScroll({ nativeEvent }: ScrollEvent) {
      if (reportsDrags.current) return;
      const offset = nativeEvent.contentOffset.y;
      // Each scroll event restarts the wait, so only an offset followed by 400 ms without another
      // event is reported.
      clearTimeout(resting.current);
      resting.current = setTimeout(() => onDragEnd(offset), REST);
    },
  };
}

/** Everything to read: the newest first, with what helps to find more above it. */
export const ExploreScreen = observer(function ExploreScreen(props: MaterialProps) {
  const { observableScreen, rootStore } = props;
  const { explore: screenDelegate, showChat } = props.screenDelegate;
  const { explore: feed, screenLayout } = observableScreen;
  const columns = isWide(screenLayout.width) ? 2 : 1;
  const isOffline = rootStore.networkStore.isConnected === false;
  // Offline, the header has a notice in place of the latest articles, so these don't count as
  // shown and may still appear in the list.
  const { blocks, rest } = arrangeNews(feed.newsListState.newsListArray, screenDelegate.sortedTopics, [
    ...(isOffline ? [] : feed.latestListState.newsListArray),
    ...feed.suggestListState.newsListArray,
  ]);
  // Read once per mount, so the threshold stays put while the learner scrolls. A configured 0
  // counts as unset and gives way to the default.
  const [chatOffset] = useState(() => get("numberShowChatNews") || getDefault("numberShowChatNews"));
  // A ref, since noting that the chat was shown needs no new render.
  const hasShownChat = useRef(false);
  const dragging = useDragEnd((offset) => {
    if (offset <= chatOffset || hasShownChat.current) return;
    hasShownChat.current = true;
    showChat();
  });
  return (
    <PagedListView
      {...dragging}
      testID="EXPLORE_SCREEN"
      list={feed.newsListState}
      data={rest}
      isCompact
      numColumns={columns}
      contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(screenLayout.width) }]}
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
