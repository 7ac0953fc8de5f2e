/*
 * Shows recommended videos in a grid. Mounting asks the delegate for them, the delegate's state
 * takes the list and the fetch state, and the view draws from that state; a retry repeats the same
 * request.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import {
  ObservableVideoRecommendState,
  VideoRecommendDelegate,
} from "../browsing/lists/VideoRecommendDelegate";
import { VideoGrid } from "../views/VideoGrid";
import { HostVideoRow } from "./HostVideoRow";
import { recommendStrings } from "./recommendStrings";

/**
 * Shared by the first request and the retry, so that both ask for the same number.
 */
const COUNT = 30;

/** What the editors propose from outside the catalogue. */
export const VideoRecommendScreenContainer = defineScreen({
  name: ScreenName.VIDEO_RECOMMEND_SCREEN,
  title: () => strings.VideoRecommend,
  // The state is created along with the delegate, so a new delegate starts without an earlier
  // list.
  delegate: (screen) => new VideoRecommendDelegate(screen, new ObservableVideoRecommendState()),
  onMount: ({ screenDelegate }) => screenDelegate.recommendVideos(COUNT),
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // `videoList` may be undefined; it is then passed on as undefined, not as an empty list.
    const { videoList, searchState } = screenDelegate.videoRecommendState;
    return (
      <Screen
        testID="VIDEO_RECOMMEND_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoGrid
          screenLayout={observableScreen.screenLayout}
          list={{
            items: videoList && [...videoList.values()],
            fetchState: searchState.get(),
            getKey: ({ videoId }) => videoId,
            // `void` drops the result, since the outcome reaches the grid through `searchState`.
            retry: () => void screenDelegate.recommendVideos(COUNT),
          }}
          empty={<StateView testID="NO_RESULTS" kind="empty" text={recommendStrings.noneRecommended} />}
          renderItem={(video) => (
            <HostVideoRow video={video} onPress={screenDelegate.navigateToVideoInfoScreen} />
          )}
        />
      </Screen>
    );
  },
});
