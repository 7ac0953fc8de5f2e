import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ObservableVideoRecommendState } from "../browsing/lists/ObservableVideoRecommendState";
import { VideoRecommendDelegate } from "../browsing/lists/VideoRecommendDelegate";
import { VideoGrid } from "../views/VideoGrid";
import { HostVideoRow } from "./HostVideoRow";
import { recommendStrings } from "./recommendStrings";

const COUNT = 30;

/** What the editors propose from outside the catalogue. */
export const VideoRecommendScreenContainer = defineScreen({
  name: ScreenName.VIDEO_RECOMMEND_SCREEN,
  kind: "page",
  title: () => strings.VideoRecommend,
  delegate: ({ eventBus, navigatorDelegate, rootStore }) => {
    const { setStore } = rootStore;
    const delegate = new VideoRecommendDelegate(
      eventBus,
      new ObservableVideoRecommendState(),
      navigatorDelegate,
    );
    const loadData = () => delegate.recommendVideos(COUNT, setStore.currentSet?.learningLanguageCode);
    return { delegate, loadData };
  },
  onMount: ({ screenDelegate }) => screenDelegate.loadData(),
  view: ({ observableScreen, screenDelegate: { delegate, loadData } }) => {
    const { page } = usePalette();
    const { videoList, searchState } = delegate.videoRecommendState;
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
            retry: loadData,
          }}
          empty={<StateView testID="NO_RESULTS" kind="empty" text={recommendStrings.noneRecommended} />}
          renderItem={(video) => <HostVideoRow video={video} onPress={delegate.navigateToVideoInfoScreen} />}
        />
      </Screen>
    );
  },
});
