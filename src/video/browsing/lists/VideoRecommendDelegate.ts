/*
 * Requests recommended videos, keeps them by id in an observable state, and opens the info screen
 * for one of them. Both functions are arrow properties, so they can be passed as callbacks without
 * losing `this`. The list they share is replaced whole after each successful load.
 */
import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { convertToObservableVideosSearch } from "../../catalogue/receiveHits";

export class ObservableVideoRecommendState {
  /** By id; null while nothing is loaded. */
  @observableRef accessor videoList: ReadonlyMap<string, ObservableVideoSet> | null = null;
  readonly searchState = observable.box<ActivityState>(ActivityState.INACTIVE);
}

/** Proposes videos from outside the catalogue. */
export class VideoRecommendDelegate {
  constructor(
    private readonly screen: ScreenTools,
    readonly videoRecommendState: ObservableVideoRecommendState,
  ) {}

  /** In the language that is learned. */
  readonly recommendVideos = async (limit = 10): Promise<void> => {
    const { eventBus, rootStore } = this.screen;
    const { videoRecommendState: state } = this;
    // English when no set is current.
    const lang = rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
    // Asks for the most recently updated first; the map below keeps the order of the answer.
    const request = { lang, _limit: limit, _sort: "updated_at:DESC" };
    runInAction(() => state.searchState.set(ActivityState.ACTIVE));
    try {
      const { data } = await eventBus.request(ActionType.API_YT__RECOMMEND, request);
      // List and state change in one action. If an id comes twice, the later hit takes the place
      // of the first.
      runInAction(() => {
        state.videoList = new Map(data.map((hit) => [hit.videoId, convertToObservableVideosSearch(hit)]));
        state.searchState.set(ActivityState.INACTIVE);
      });
    } catch {
      // `videoList` is left alone, so earlier proposals stay after a failure.
      runInAction(() => state.searchState.set(ActivityState.ERROR));
    }
  };

  /**
   * Hands over the whole current list, the opened video included, or null when nothing was loaded.
   */
  readonly navigateToVideoInfoScreen = (video: ObservableVideoSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video,
      moreLikeThis: this.videoRecommendState.videoList,
    });
}
