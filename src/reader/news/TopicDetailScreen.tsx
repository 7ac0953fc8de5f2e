import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { Screen } from "@/ui-framework/containers/Screen";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { browsingStrings } from "@/video/browsing/browsingStrings";
import { describeNews } from "@/video/browsing/explore/describeNews";
import { VideoRow } from "@/video/views/VideoRow";
import type { ObservableTopicDetailScreen } from "./ObservableTopicDetailScreen";
import type { TopicDetailScreenDelegate } from "./TopicDetailScreenDelegate";

interface Props {
  theme: Theme;
  isOffline: boolean;
  observableScreen: ObservableTopicDetailScreen;
  screenDelegate: TopicDetailScreenDelegate;
}

export const TopicDetailScreen = observer(function TopicDetailScreen(props: Props) {
  const { theme, isOffline, observableScreen, screenDelegate } = props;
  const { screenLayout, newsListState } = observableScreen;
  const { page, accent } = getPalette(theme);
  const news = newsListState.newsListArray;
  const fetchState = newsListState.fetchState.get();
  const errorKind = isOffline ? "offline" : "error";
  const isWide = screenLayout.width >= 768;
  return (
    <Screen
      testID={ScreenName.TOPIC_DETAIL_SCREEN}
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <FlatList
        // The number of columns cannot change in a living list.
        key={isWide ? "wide" : "narrow"}
        data={news}
        numColumns={isWide ? 2 : 1}
        keyExtractor={({ _id }) => _id}
        contentContainerStyle={[styles.content, { paddingHorizontal: isWide ? 32 : 16 }]}
        refreshControl={
          <RefreshControl refreshing={false} tintColor={accent} onRefresh={screenDelegate.getNewsList} />
        }
        renderItem={({ item }) => (
          <View style={isWide ? styles.half : undefined}>
            <VideoRow
              testID={`NEWS_${item._id}`}
              theme={theme}
              image={item.urlToImage}
              title={item.title}
              note={describeNews(item)}
              onPress={() => screenDelegate.openHtml(item)}
            />
          </View>
        )}
        onEndReached={screenDelegate.getFetchData}
        ListEmptyComponent={
          fetchState === ActivityState.ERROR ? (
            <StateView theme={theme} kind={errorKind} onAction={screenDelegate.load} />
          ) : newsListState.newsList ? (
            <StateView theme={theme} kind="empty" text={browsingStrings.noNews} />
          ) : (
            <StateView theme={theme} kind="loading" />
          )
        }
        ListFooterComponent={
          news.length === 0 ? undefined : fetchState === ActivityState.ACTIVE ? (
            <View style={styles.more}>
              <LoadingLines />
            </View>
          ) : fetchState === ActivityState.ERROR ? (
            <StateView theme={theme} kind={errorKind} isCompact onAction={screenDelegate.load} />
          ) : undefined
        }
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
  more: { alignItems: "center", padding: 16 },
});
