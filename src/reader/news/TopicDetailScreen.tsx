/*
 * Shows the news of one topic as a paged list of cards. The delegate fetches the news when the
 * screen mounts and again when the learner pulls to refresh, the list state in the model feeds the
 * list, and pressing a card hands the item to the delegate to open. Wide screens get two columns.
 * The topic is passed by id alone, and its title is looked up in the known topics.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatDate } from "@/core/strings/formatDate";
import { getListMargin, isWide } from "@/core/theme/measures";
import { dataTopics } from "@/state/news/dataTopics";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { browsingStrings } from "@/video/browsing/browsingStrings";
import { describeNews } from "@/video/browsing/explore/describeNews";
import { VideoCard } from "@/video/views/VideoCard";
import { ObservableTopicDetailScreen, TopicDetailScreenDelegate } from "./TopicDetailScreenDelegate";

/**
 * Only the id is required, so a caller needs no complete topic to open the screen.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TOPIC_DETAIL_SCREEN]: {
      /** Its id is what the news service calls it. */
      topic: { id: string };
    };
  }
}

/** Today's news are told apart by their hour, older ones by their day. */
function formatPublished(publishedAt: string): string {
  // The day is compared in the device's time zone. News from 23:50 that are read at 00:10
  // therefore show their date, not their hour.
  const time = new Date(publishedAt);
  // An unreadable date gives an empty string, which the card's note filters out, so no separator
  // is left standing alone.
  if (Number.isNaN(time.getTime())) return "";
  const isToday = time.toDateString() === new Date().toDateString();
  // Hours are written in the language of the app, which may differ from that of the device.
  return isToday ? time.toLocaleTimeString(getLanguage(), { timeStyle: "short" }) : formatDate(time);
}

export const TopicDetailScreenContainer = defineScreen({
  name: ScreenName.TOPIC_DETAIL_SCREEN,
  topBarID: "TOPIC_DETAIL_SCREEN_TOP_BAR",
  model: () => new ObservableTopicDetailScreen(),
  delegate: (screen) => new TopicDetailScreenDelegate(screen),
  // An id that is not among the known topics leaves the title empty and the screen still opens.
  topBar: ({ passedProps, navigatorDelegate }) =>
    new ObservableTitleTopBar({
      title: dataTopics.find(({ id }) => id === passedProps.topic.id)?.title ?? "",
      left: createBackButton(() => navigatorDelegate.dismissScreen(), "TOPIC_DETAIL_SCREEN_BACK_BTN"),
    }),
  // The first load uses the same method as a refresh, so both follow one path.
  onMount: ({ screenDelegate }) => screenDelegate.fetchNewsList(),
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, newsListState } = observableScreen;
    const { page } = usePalette();
    // Decides both the number of columns and the width of a card, which have to change together:
    // two columns need halves, one column the full width.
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
  },
});

/**
 * `flexGrow` lets the content fill the screen when there is little or nothing in it. The right
 * padding is part of each half, so it separates the columns without making a row wider than the
 * list.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  half: { width: "50%", paddingRight: 16 },
});
