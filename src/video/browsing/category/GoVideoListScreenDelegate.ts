/*
 * Holds the state of a category's video list and drives its loading. Changes of the filter's
 * options reload the list, an open filter panel has the videos counted by level, and a viewing
 * status that leaves too few videos draws in further pages. The status is matched against the
 * loaded videos, using watched data that a second GoVideoDelegate keeps in a list of its own.
 */
import { action, computed, observable, observableRef, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { constants } from "@/core/tables/constants";
import { levels } from "@/core/tables/levels";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { VideoApi } from "../../catalogue/VideoApi";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";
import { GoVideoDelegate, type GoVideoListType } from "../lists/GoVideoDelegate";
import { getViewStatus } from "../lists/getViewStatus";

interface GoVideoListParams {
  type: GoVideoListType;
  /** The id of the category. */
  genre: string;
  displayName: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GO_VIDEO_LIST_SCREEN]: GoVideoListParams;
  }
}

export class ObservableGoVideoListScreen extends ObservableScreen {
  readonly videoList = new ObservableGoVideoListState();
  /**
   * With deep off, MobX tracks which sets the map holds but stores each one as it is given,
   * without converting it.
   */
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
    // No chosen status means no narrowing, so the list passes through as it is, null included.
    if (!items || statuses.length === 0) return items;
    const shown = items.filter(({ _id }) =>
      statuses.includes(getViewStatus(this.watchedVideos.videoInfoList, _id)),
    );
    // If 20 videos are loaded, none matches and noMore is false, this is null, not an empty array,
    // so the search does not pass for finished. Once noMore is true, the empty array is returned.
    return shown.length > 0 || noMore ? shown : null;
  }
}

/** Lists the videos of a category. */
export class GoVideoListScreenDelegate {
  private readonly goVideoDelegate: GoVideoDelegate;
  private readonly watchedDelegate: GoVideoDelegate;

  constructor(private readonly screen: OpenScreen<GoVideoListParams, ObservableGoVideoListScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.goVideoDelegate = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.videoList);
    this.watchedDelegate = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.watchedVideos);
  }

  /**
   * To be called once for a screen, as each call adds another set of reactions.
   */
  readonly start = (): void => {
    const { observableScreen, observer } = this.screen;
    observer.reaction(() => observableScreen.filter.options, this.reload);
    // The tracked value is false while the panel is closed and the duration while it is open.
    // Counts are therefore fetched on opening and when the duration changes with the panel open,
    // but not for a falsy duration.
    observer.reaction(
      () => observableScreen.isFilterOpen && observableScreen.filter.duration,
      (isWanted) => isWanted && void this.fetchTotalKestAtc(),
    );
    // needsMore drops when fetchState leaves INACTIVE and can rise again once the page is in, so
    // pages are fetched one after another until enough are shown or noMore is set.
    observer.reaction(
      () => this.needsMore,
      (needsMore) => needsMore && void observableScreen.videoList.fetchMore(),
    );
    this.reload();
  };

  /** A video may have been watched meanwhile. */
  readonly onAppear = (): void => void this.watchedDelegate.loadIsWatchedData();

  /** The viewing status has left too little of the pages for the list to be scrolled to its end. */
  private get needsMore(): boolean {
    const { filter, videoList, shownVideos } = this.screen.observableScreen;
    const canFetch =
      videoList.items !== null && !videoList.noMore && videoList.fetchState === ActivityState.INACTIVE;
    // If NUMBER_GET_FIRST_ITEM were 20, 7 matching videos would call for another page and 20 would
    // not. A null shownVideos counts as 0.
    return (
      canFetch && filter.statuses.length > 0 && (shownVideos?.length ?? 0) < constants.NUMBER_GET_FIRST_ITEM
    );
  }

  /** Without the counts, the levels can be chosen all the same. */
  private async fetchTotalKestAtc(): Promise<void> {
    const { observableScreen, passedProps } = this.screen;
    const { filter } = observableScreen;
    const { duration, options } = filter;
    // The screen's category comes after the spread and so replaces any categories among the
    // options.
    const totals = await VideoApi.countByLevel(
      { ...options, categories: [passedProps.genre] },
      levels.map(({ id }) => id),
    ).catch(() => undefined);
    // The duration was noted before the wait. If it has changed since, this answer belongs to an
    // old choice and must not overwrite the totals.
    if (duration !== filter.duration) return;
    // Code after an await no longer runs inside an action, so the change needs one of its own. A
    // failed count stores undefined and clears the earlier totals.
    runInAction(() => {
      observableScreen.totals = totals;
    });
  }

  private readonly reload = (): void => {
    const { observableScreen, passedProps } = this.screen;
    const { type, genre } = passedProps;
    this.goVideoDelegate.reset();
    // sort and order stand after the spread, so the filter's options cannot override them.
    this.goVideoDelegate.fetch(type, {
      id: genre,
      number: constants.NUMBER_GET_FIRST_ITEM,
      options: { ...observableScreen.filter.options, sort: "popularityWeight", order: -1 },
    });
  };

  readonly toggleFilter = action((): void => {
    const { observableScreen } = this.screen;
    observableScreen.isFilterOpen = !observableScreen.isFilterOpen;
  });

  readonly openVideo = (video: ObservableGoVideo): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });
}
