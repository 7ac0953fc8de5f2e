import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { convertToObservableVideosSearch } from "@/state/video/convertToObservableVideosSearch";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableVideoRecommendState } from "./ObservableVideoRecommendState";

type VideoHit = Parameters<typeof convertToObservableVideosSearch>[0];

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
    this.eventBus.pubsub(
      createAction(ActionType.API_YT__RECOMMEND, { lang, _limit: limit, _sort: "updated_at:DESC" }),
      group(
        once(ActionType.API_YT__RECOMMEND_SUCCEEDED, ({ data }: { data: VideoHit[] }) =>
          runInAction(() => {
            state.videoList = new Map(data.map((hit) => [hit.videoId, convertToObservableVideosSearch(hit)]));
            state.searchState.set(ActivityState.INACTIVE);
          }),
        ),
        once(ActionType.API_YT__RECOMMEND_FAILED, () =>
          runInAction(() => state.searchState.set(ActivityState.ERROR)),
        ),
      ),
    );
  };

  readonly navigateToVideoInfoScreen = (video: ObservableVideoSet): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video,
      moreLikeThis: this.videoRecommendState.videoList,
    });
}
