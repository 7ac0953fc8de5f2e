import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { getListMargin, isWide } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "@/video/browsing/browsingStrings";
import { describeNews } from "@/video/browsing/explore/describeNews";
import { VideoCard } from "@/video/views/VideoCard";
import type { ObservableTopicDetailScreen } from "./ObservableTopicDetailScreen";
import type { TopicDetailScreenDelegate } from "./TopicDetailScreenDelegate";

interface Props {
  observableScreen: ObservableTopicDetailScreen;
  screenDelegate: TopicDetailScreenDelegate;
}

/** Today's news are told apart by their hour, older ones by their day. */
function formatPublished(publishedAt: string): string {
  const time = new Date(publishedAt);
  if (Number.isNaN(time.getTime())) return "";
  const isToday = time.toDateString() === new Date().toDateString();
  return time.toLocaleString(getLanguage(), isToday ? { timeStyle: "short" } : { dateStyle: "medium" });
}

export const TopicDetailScreen = observer(function TopicDetailScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { screenLayout, newsListState } = observableScreen;
  const { page } = usePalette();
  const hasColumns = isWide(screenLayout.width);
  return (
    <Screen
      testID={ScreenName.TOPIC_DETAIL_SCREEN}
      observableScreen={observableScreen}
      style={{ backgroundColor: page }}
    >
      <PagedListView
        list={newsListState}
        numColumns={hasColumns ? 2 : 1}
        contentContainerStyle={[styles.content, { paddingHorizontal: getListMargin(screenLayout.width) }]}
        onRefresh={screenDelegate.fetchNewsList}
        renderItem={({ item }) => (
          <View style={hasColumns ? styles.half : undefined}>
            <VideoCard
              testID={`NEWS_${item._id}`}
              image={item.urlToImage}
              title={item.title}
              note={[formatPublished(item.publishedAt), describeNews(item)].filter(Boolean).join(" · ")}
              onPress={() => screenDelegate.openHtml(item)}
            />
          </View>
        )}
        empty={<StateView kind="empty" text={browsingStrings.noNews} />}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
});
