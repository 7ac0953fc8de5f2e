import { action, computed, observable, observableRef, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { constants } from "@/core/tables/constants";
import { levels } from "@/core/tables/levels";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { VideoApi } from "../../catalogue/VideoApi";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { getViewStatus } from "../lists/getViewStatus";
import type { GoVideoListParams } from "./GoVideoListParams";

export class ObservableGoVideoListScreen extends ObservableScreen {
  readonly videoList = new ObservableGoVideoListState();
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  readonly filter = new ObservableVideoFilter();
  @observable accessor isFilterOpen = false;
  /** How many videos there are, by level; undefined while that is not known. */
  @observableRef accessor totals: Readonly<Record<number, number>> | undefined;

  /** Those of the chosen viewing statuses. Null while none is found and some may still come. */
  @computed get shownVideos(): readonly ObservableGoVideo[] | null {
    const { items, noMore } = this.videoList;
    const { statuses } = this.filter;
    if (!items || statuses.length === 0) return items;
    const shown = items.filter(({ _id }) =>
      statuses.includes(getViewStatus(this.watchedVideos.videoInfoList, _id)),
    );
    return shown.length > 0 || noMore ? shown : null;
  }
}

/** Lists the videos of a category, the most watched first. */
export class GoVideoListScreenDelegate {
  constructor(
    private readonly model: ObservableGoVideoListScreen,
    private readonly params: GoVideoListParams,
    private readonly observer: Observer,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly goVideoDelegate: GoVideoDelegate,
    private readonly watchedDelegate: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    this.observer.reaction(() => this.model.filter.options, this.reload);
    this.observer.reaction(
      () => this.model.isFilterOpen && this.model.filter.duration,
      (isWanted) => isWanted && void this.fetchTotalKestAtc(),
    );
    this.observer.reaction(
      () => this.needsMore,
      (needsMore) => needsMore && void this.model.videoList.fetchMore(),
    );
    this.reload();
  };

  /** A video may have been watched meanwhile. */
  readonly onAppear = (): void => this.watchedDelegate.loadIsWatchedData();

  /** The viewing status has left too little of the pages for the list to be scrolled to its end. */
  private get needsMore(): boolean {
    const { filter, videoList, shownVideos } = this.model;
    const canFetch =
      videoList.items !== null && !videoList.noMore && videoList.fetchState === ActivityState.INACTIVE;
    return (
      canFetch && filter.statuses.length > 0 && (shownVideos?.length ?? 0) < constants.NUMBER_GET_FIRST_ITEM
    );
  }

  /** Without the counts, the levels can be chosen all the same. */
  private async fetchTotalKestAtc(): Promise<void> {
    const { filter } = this.model;
    const { duration, options } = filter;
    const totals = await VideoApi.countByLevel(
      { ...options, categories: [this.params.genre] },
      levels.map(({ id }) => id),
    ).catch(() => undefined);
    if (duration !== filter.duration) return;
    runInAction(() => {
      this.model.totals = totals;
    });
  }

  private readonly reload = (): void => {
    this.goVideoDelegate.reset();
    const { type, genre } = this.params;
    this.goVideoDelegate.fetch(type, {
      id: genre,
      number: constants.NUMBER_GET_FIRST_ITEM,
      options: { ...this.model.filter.options, sort: "popularityWeight", order: -1 },
    });
  };

  readonly toggleFilter = action((): void => {
    this.model.isFilterOpen = !this.model.isFilterOpen;
  });

  readonly openVideo = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });
}
