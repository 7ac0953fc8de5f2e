/*
 * Draws the page of kept videos and collections, under a header with the two tabs and the way to
 * the playlists. Appearing starts the loads, whose results the delegate writes into the model; the
 * view reads that model and draws one grid, chosen by the tab. Taps go back to the delegate, which
 * navigates or changes the model. The watched videos have no grid of their own: they feed the
 * marks on the cards and the progress of the collections.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { joinTexts } from "@/core/strings/joinTexts";
import { strings } from "@/core/strings/strings";
import { getListMargin } from "@/core/theme/measures";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../../browsing/browsingStrings";
import { ItemCourseInHomePage } from "../../browsing/items/ItemCourseInHomePage";
import { ViewStatus } from "../../browsing/items/ViewStatus";
import { getViewStatus } from "../../browsing/lists/getViewStatus";
import { VideoCard } from "../../views/VideoCard";
import { VideoGrid } from "../../views/VideoGrid";
import { playListStrings } from "../playListStrings";
import { ObservableVideoMyListScreen, VideoMyListScreenDelegate } from "./VideoMyListScreenDelegate";

/** The videos that the learner keeps, and the collections. */
export const VideoMyListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_MY_LIST_SCREEN,
  title: () => strings.VideoMyList,
  model: () => new ObservableVideoMyListScreen(),
  delegate: (screen) => new VideoMyListScreenDelegate(screen),
  // What is kept changes on the screens that this one opens.
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // A kept list that is not loaded has no videoList, and the grid then gets that missing value
    // as its items. Once videoList is there, the items are an array, even an empty one, so "not
    // loaded" and "nothing kept" stay apart.
    const { screenLayout, tab, keptVideos, watchedVideos, courseList, courseState } = observableScreen;
    // Decides what an empty video tab says. With playlists, the learner is told that videos may be
    // in those, and gets a second way out; without any, the text just says that nothing was added.
    const lists = screenDelegate.playLists;
    const shared = { screenLayout };
    // Shared by both forms of the header button, which differ in how they show the name. The width
    // test is strict: at 399 there is an icon with a label, at 400 the written button.
    const playLists = {
      testID: "PLAY_LISTS_BTN",
      icon: "list",
      onPress: screenDelegate.openPlayLists,
    } as const;
    // Serves the collections tab. The video tab builds its own view, because its text, note and
    // second way out depend on the playlists.
    const empty = (text: string, actionText: string, onAction: () => void) => (
      <StateView testID="NO_RESULTS" kind="empty" text={text} actionText={actionText} onAction={onAction} />
    );
    // Both branches put a VideoGrid without a key in the same place, so React updates one instance
    // when the tab changes instead of mounting another. State held inside the grid would carry
    // over between the tabs.
    return (
      <Screen
        testID="VIDEO_MY_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <View style={[styles.header, { paddingHorizontal: getListMargin(screenLayout.width) }]}>
          <TextTabs
            tabs={[
              { key: "left", text: strings.Videos, testID: "VIDEOS_TAB" },
              { key: "right", text: strings.Collection, testID: "COLLECTIONS_TAB" },
            ]}
            selected={tab}
            onSelect={screenDelegate.select}
          />
          {screenLayout.width < NARROW ? (
            <IconButton {...playLists} label={strings.Playlist} />
          ) : (
            <Button {...playLists} kind="text" text={strings.Playlist} style={styles.playLists} />
          )}
        </View>
        {tab === "left" ? (
          <VideoGrid
            {...shared}
            list={{
              items: keptVideos.videoList && [...(keptVideos.videoInfoList?.values() ?? [])],
              fetchState: keptVideos.fetchState,
              // Retry below starts all the loads again, not just that of the kept videos. The
              // collections tab retries its own load alone.
              getKey: ({ videoId }) => videoId,
              retry: screenDelegate.loadAllFavouriteData,
            }}
            isLocal
            empty={
              <StateView
                testID="NO_RESULTS"
                kind="empty"
                actionText={strings.goToTheVideo}
                onAction={screenDelegate.backAndWatchMore}
                {...(lists.length > 0
                  ? {
                      text: browsingStrings.noVideosHere,
                      note: formatString(playListStrings.inPlayLists, nameFirst(lists)),
                      wayOut: { text: playListStrings.openPlayLists, onPress: screenDelegate.openPlayLists },
                    }
                  : { text: strings.haventAddedVideos })}
              />
            }
            renderItem={(video) => (
              <VideoCard
                testID={`VIDEO_${video.videoId}`}
                image={video.image}
                title={video.title}
                duration={video.timestamp}
                difficulty={video.difficulty}
                badge={<ViewStatus status={getViewStatus(watchedVideos.videoInfoList, video.videoId)} />}
                note={video.description || video.author.name}
                onPress={() => screenDelegate.navigateToVideoInfoScreen(video)}
                onMore={() => screenDelegate.showOptions(video)}
              />
            )}
          />
        ) : (
          <VideoGrid
            {...shared}
            testID="COLLECTION_LIST"
            list={{
              items: courseList,
              fetchState: courseState,
              // The ID comes from the videoId of the saved entry, and stays the row's key while
              // the details of the collection arrive later.
              getKey: ({ courseID }) => courseID,
              retry: screenDelegate.loadCollections,
            }}
            isLocal
            empty={empty(
              strings.haventAddedCollection,
              strings.goToTheCollection,
              screenDelegate.goToVideoCollection,
            )}
            footer={
              <Button
                testID="FIND_MORE_BTN"
                kind="tinted"
                icon="plus"
                text={strings.AddMoreToWatch}
                onPress={screenDelegate.goToVideoCollection}
              />
            }
            renderItem={(course) => (
              <ItemCourseInHomePage
                course={course}
                viewing={watchedVideos.videoInfoList}
                showsProgress
                style={styles.collection}
                onPress={screenDelegate.navigateCourseDetail}
              />
            )}
          />
        )}
      </Screen>
    );
  },
});

/**
 * How many playlists the note names before it cuts the list short.
 */
const NAMED = 3;

/**
 * With lists A to E, the slice keeps A, B and C, and since 5 is more than 3, "…" is joined on as a
 * fourth text. With exactly three, all are named and no "…" follows.
 */
const nameFirst = (lists: readonly ObservableSet[]): string =>
  joinTexts([...lists.slice(0, NAMED).map(({ setName }) => setName), ...(lists.length > NAMED ? ["…"] : [])]);

/** Below this width, the names of both tabs leave no room for a third. */
const NARROW = 400;

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  // Its text stands at the margin.
  playLists: { marginRight: -16 },
  collection: { minHeight: 193, marginBottom: 12 },
});
