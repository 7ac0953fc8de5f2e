import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { browsingStrings } from "../browsingStrings";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { VideoListView } from "../lists/VideoListView";
import { ObservableVideoListScreen } from "./ObservableVideoListScreen";
import { PlayListBar } from "./PlayListBar";
import "./VideoListParams";
import { VideoListScreenDelegate } from "./VideoListScreenDelegate";

export const VideoListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_LIST_SETTING_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_LIST_SETTING_SCREEN),
  model: ({ componentId }) => new ObservableVideoListScreen(componentId),
  delegate: ({ props, passedProps, eventBus, navigatorDelegate, observableScreen }) =>
    new VideoListScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.videoListState),
    ),
  topBar: ({ passedProps, navigatorDelegate }) =>
    new ObservableTitleTopBar(
      passedProps.name ?? "VideoList",
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: ({ passedProps, themeStore, observableScreen, screenDelegate }) => {
    const { theme } = themeStore;
    const { screenLayout, videoListState, isPlayListLoop, isPlayListShuffle } = observableScreen;
    const canPlay = Boolean(passedProps.showControl || passedProps.playListId);
    return (
      <Screen
        testID="VIDEO_LIST_SETTING_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <VideoListView
          theme={theme}
          screenLayout={screenLayout}
          state={videoListState}
          viewing={passedProps.type === GoVideoListType.WATCHED ? videoListState.videoInfoList : undefined}
          header={
            canPlay && videoListState.videoList?.size ? (
              <PlayListBar
                theme={theme}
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
        />
      </Screen>
    );
  },
});
