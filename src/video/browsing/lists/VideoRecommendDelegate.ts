import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { convertToObservableVideosSearch } from "./convertToObservableVideosSearch";
import type { ObservableVideoRecommendState } from "./ObservableVideoRecommendState";

/** Proposes videos from outside the catalogue, the newest first. */
export class VideoRecommendDelegate {
  constructor(
    private readonly eventBus: EventBus,
    readonly videoRecommendState: ObservableVideoRecommendState,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly recommendVideos = (limit = 10, lang = "en"): void => {
    const { videoRecommendState: state } = this;
    runInAction(() => state.searchState.set(ActivityState.ACTIVE));
    this.eventBus
      .request(ActionType.API_YT__RECOMMEND, { lang, _limit: limit, _sort: "updated_at:DESC" })
      .then(
        ({ data }) =>
          runInAction(() => {
            state.videoList = new Map(data.map((hit) => [hit.videoId, convertToObservableVideosSearch(hit)]));
            state.searchState.set(ActivityState.INACTIVE);
          }),
        () => runInAction(() => state.searchState.set(ActivityState.ERROR)),
      );
  };

  readonly navigateToVideoInfoScreen = (video: ObservableVideoSet): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video,
      moreLikeThis: this.videoRecommendState.videoList,
    });
}
