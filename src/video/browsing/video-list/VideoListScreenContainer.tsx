/*
 * Builds the video list screen from its model, its delegates and its view. The delegate gets
 * helpers for loading the list and for the options of a listed video, and the view hands the
 * presses back to it. Loading runs on each appearance, not just the first, and fills the
 * `videoListState` that the view draws from.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { ListedVideoDelegate } from "../../playlists/ListedVideoDelegate";
import { browsingStrings } from "../browsingStrings";
import { GoVideoListType } from "../GoVideoListType";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { VideoListView } from "../lists/VideoListView";
import { ObservableVideoListScreen } from "./ObservableVideoListScreen";
import { PlayListBar } from "./PlayListBar";
import "./VideoListParams";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoListScreenDelegate } from "./VideoListScreenDelegate";
export const VideoListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_LIST_SETTING_SCREEN,
  kind: "page",
  // One model per opened screen, so the loop and shuffle choices start switched off each time a
  // list is opened.
  model: () => new ObservableVideoListScreen(),
  // The loading helper must be given the `videoListState` of this same model, as the view reads
  // that one; with another state the screen would stay without videos.
  delegate: ({
    props,
    passedProps,
    eventBus,
    navigatorDelegate,
    observableScreen,
    dialogDelegate,
    rootStore,
  }) =>
    new VideoListScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.videoListState),
      new ListedVideoDelegate(
        eventBus,
        new ActionMenuDelegate(props.observableLightBox, navigatorDelegate),
        dialogDelegate,
      ),
    ),
  title: ({ passedProps }) => passedProps.name ?? "VideoList",
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { screenLayout, videoListState, isPlayListLoop, isPlayListShuffle } = observableScreen;
    // `Boolean` turns the id of a play list into a plain true, so a play list can be played even
    // without `showControl`.
    const canPlay = Boolean(passedProps.showControl || passedProps.playListId);
    // Only the list of watched videos passes its own records as `viewing`; other kinds pass
    // undefined. The bar needs both `canPlay` and at least one video: a play list with a size of 0
    // shows `emptyText` without a play button above it.
    return (
      <Screen
        testID="VIDEO_LIST_SETTING_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoListView
          screenLayout={screenLayout}
          state={videoListState}
          viewing={passedProps.type === GoVideoListType.WATCHED ? videoListState.videoInfoList : undefined}
          header={
            canPlay && videoListState.videoList?.size ? (
              <PlayListBar
                isPlayListLoop={isPlayListLoop}
                isPlayListShuffle={isPlayListShuffle}
                onPlay={screenDelegate.play}
                onLoop={screenDelegate.toggleLoop}
                onShuffle={screenDelegate.toggleShuffle}
              />
            ) : undefined
          }
          emptyText={browsingStrings.noVideosHere}
          openPopup={screenDelegate.openVideo}
          showOptions={screenDelegate.showOptions}
        />
      </Screen>
    );
  },
});
