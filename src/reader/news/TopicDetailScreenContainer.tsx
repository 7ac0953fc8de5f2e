/*
 * Wires up the page that lists one topic's news. The model made here holds the list state, the
 * delegate fills it when the screen mounts, and the view gets both. The top bar is built apart
 * from that and needs no fetch, as its title comes from the local topic data.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { dataTopics } from "@/state/news/dataTopics";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableTopicDetailScreen } from "./ObservableTopicDetailScreen";
import "./TopicDetailParams";
import { TopicDetailScreen } from "./TopicDetailScreen";
import { TopicDetailScreenDelegate } from "./TopicDetailScreenDelegate";

export const TopicDetailScreenContainer = defineScreen({
  name: ScreenName.TOPIC_DETAIL_SCREEN,
  kind: "page",
  topBarID: "TOPIC_DETAIL_SCREEN_TOP_BAR",
  model: () => new ObservableTopicDetailScreen(),
  delegate: ({ passedProps, observableScreen, navigatorDelegate }) =>
    new TopicDetailScreenDelegate(observableScreen.newsListState, passedProps.topic.id, navigatorDelegate),
  // The title is looked up by id, so a topic that dataTopics doesn't hold gets an empty title
  // instead of an exception.
  topBar: ({ passedProps, navigatorDelegate }) =>
    new ObservableTitleTopBar({
      title: dataTopics.find(({ id }) => id === passedProps.topic.id)?.title ?? "",
      left: createBackButton(() => navigatorDelegate.dismissScreen(), "TOPIC_DETAIL_SCREEN_BACK_BTN"),
    }),
  onMount: ({ screenDelegate }) => screenDelegate.fetchNewsList(),
  view: ({ observableScreen, screenDelegate }) => (
    <TopicDetailScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
