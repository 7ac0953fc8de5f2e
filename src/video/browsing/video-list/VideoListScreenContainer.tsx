import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ListedVideoDelegate } from "../../playlists/ListedVideoDelegate";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { browsingStrings } from "../browsingStrings";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { VideoListView } from "../lists/VideoListView";
import { ObservableVideoListScreen } from "./ObservableVideoListScreen";
import { PlayListBar } from "./PlayListBar";
import "./VideoListParams";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoListScreenDelegate } from "./VideoListScreenDelegate";

const lightBoxStyles = SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES;

export const VideoListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_LIST_SETTING_SCREEN,
  styles: createVideoListStyles(ScreenName.VIDEO_LIST_SETTING_SCREEN),
  model: ({ componentId }) => new ObservableVideoListScreen(componentId),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new VideoListScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.videoListState),
      new ListedVideoDelegate(
        eventBus,
        new ActionMenuDelegate(props.observableLightBox, navigatorDelegate, lightBoxStyles),
        screenFactory.createDialogDelegate(lightBoxStyles),
      ),
    ),
  title: ({ passedProps }) => passedProps.name ?? "VideoList",
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { screenLayout, videoListState, isPlayListLoop, isPlayListShuffle } = observableScreen;
    const canPlay = Boolean(passedProps.showControl || passedProps.playListId);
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
