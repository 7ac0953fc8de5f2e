/*
 * Draws one list of videos, with a bar to play it where that is offered. Each time the screen
 * appears the delegate loads the list into `videoListState` and the watched videos into a state of
 * their own, and the view draws from both. The bar only flips flags in the model; they take effect
 * when the delegate opens a video or plays the list.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";
import { VideoListView } from "../lists/VideoListView";
import { ObservableVideoListScreen, VideoListScreenDelegate } from "./VideoListScreenDelegate";

export const VideoListScreenContainer = defineScreen({
  name: ScreenName.VIDEO_LIST_SETTING_SCREEN,
  model: () => new ObservableVideoListScreen(),
  delegate: (screen) => new VideoListScreenDelegate(screen),
  // A list opened without a name gets this fixed title.
  title: ({ passedProps }) => passedProps.name ?? "VideoList",
  // Runs on appearing rather than on mounting, so that a list changed on another screen is read
  // again on the way back.
  onAppear: ({ screenDelegate }) => screenDelegate.loadAllFavouriteData(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // `watchedVideos` is separate from the shown list, so the view can be given the watched
    // records whatever list is open.
    const { screenLayout, videoListState, watchedVideos, isPlayListLoop, isPlayListShuffle } =
      observableScreen;
    // A play list can be played without `showControl`; another list needs it.
    const canPlay = Boolean(passedProps.showControl || passedProps.playListId);
    // The bar also waits for videos: while the list is not loaded, or has a size of 0, there is no
    // header. `showOptions` is undefined outside play lists, so the list view gets no options
    // handler there.
    return (
      <Screen
        testID="VIDEO_LIST_SETTING_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoListView
          screenLayout={screenLayout}
          state={videoListState}
          viewing={watchedVideos.videoInfoList}
          header={
            canPlay && videoListState.videoList?.size ? (
              <View style={styles.bar}>
                <Button
                  testID="PLAY_LIST_BTN"
                  size={ButtonSize.LARGE}
                  icon="play"
                  text={browsingStrings.playAll}
                  style={styles.play}
                  onPress={screenDelegate.play}
                />
                <Chip
                  testID="LOOP_BTN"
                  role="checkbox"
                  icon="repeat"
                  text={browsingStrings.loop}
                  isSelected={isPlayListLoop}
                  onPress={screenDelegate.toggleLoop}
                />
                <Chip
                  testID="SHUFFLE_BTN"
                  role="checkbox"
                  icon="shuffle"
                  text={browsingStrings.shuffle}
                  isSelected={isPlayListShuffle}
                  onPress={screenDelegate.toggleShuffle}
                />
              </View>
            ) : undefined
          }
          emptyText={browsingStrings.noVideosHere}
          onEmpty={screenDelegate.findVideos}
          openPopup={screenDelegate.openVideo}
          showOptions={screenDelegate.showOptions}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  bar: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8, paddingBottom: 12 },
  play: { flexGrow: 1 },
});
