import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { mergeList } from "@/core/utils/mergeList";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import { convertVocabularyToVideoGo } from "@/state/video/convertVocabularyToVideoGo";
import { convertVocabularyToVideoSearch } from "@/state/video/convertVocabularyToVideoSearch";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { VideoPage, VideoQuery } from "../../catalogue/VideoApi";

export interface ListQuery {
  /** The category, for a list of one. */
  id?: string;
  number?: number;
  options?: VideoQuery;
}

interface CategoryResult extends Omit<VideoPage, "hasNextPage"> {
  catId: string;
}

/** Pages a list of the catalogue, or one that the learner keeps, into one list state. */
export class GoVideoDelegate {
  /** Counts what was asked for: only the newest answer still belongs to the list. */
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "watched" | "favorite">,
    readonly state: ObservableGoVideoListState,
  ) {}

  /** The next page; nothing while one is on its way, behind the last one and after a failure. */
  fetch(type: GoVideoListType, { id, number, options }: ListQuery = {}): void {
    const { noMore, fetchState, lastCursor } = this.state;
    if (noMore || fetchState.get() !== ActivityState.INACTIVE) return;
    const page = { lastCursor, number, options };
    if (type === GoVideoListType.RECENTLY) this.fetchPage(ActionType.GO_VIDEO__RECENTLY_FETCH, page);
    else if (type === GoVideoListType.CATEOGRY_ID)
      this.fetchPage(ActionType.GO_VIDEO__BY_CATEGORY_FETCH, { ...page, id });
    else if (type === GoVideoListType.HIGH_LIGHT) this.loadHighLightVideoData();
    else if (type === GoVideoListType.WATCHED) this.loadIsWatchedData();
    else this.loadSaved(this.setStore.favorite?.setId);
  }

  /** With categories among the options, the one with the most hits is listed; `reset` chooses another. */
  searchVideo({ text, options = {}, number }: ListQuery & { text: string }): void {
    const { lastCursor: after, catId } = this.state;
    this.request(
      ActionType.GO_VIDEO__SEARCH,
      { text, options: catId ? { ...options, categories: [catId] } : options, number, after },
      ({ data }: { data: VideoPage | CategoryResult[] }) => {
        if (Array.isArray(data)) this.takeCategories(data);
        else this.takePage(data);
      },
    );
  }

  /** Reads the list anew; what it showed stays until then. */
  loadIsWatchedData(): void {
    this.loadSaved(this.setStore.watched?.setId);
  }

  loadPlayList(setId: string): void {
    this.loadSaved(setId);
  }

  /** Begins another list, or the same one anew. `catId` chooses among the categories of a search. */
  reset(catId = ""): void {
    const { state } = this;
    this.round += 1;
    runInAction(() => {
      state.fetchState.set(ActivityState.INACTIVE);
      state.isRefreshing.set(true);
      state.totalCount = 0;
      state.lastCursor = "";
      state.noMore = false;
      state.videoList = null;
      state.catId = catId;
      if (!catId) state.categoriesFilterLayout = [];
    });
  }

  /** Reads the list anew from its first page; what it showed stays until then. */
  refresh(type: GoVideoListType, query?: ListQuery): void {
    runInAction(() => {
      const { videoList } = this.state;
      this.reset();
      this.state.videoList = videoList;
      this.fetch(type, query);
    });
  }

  private fetchPage(type: ActionType, payload: object): void {
    this.request(type, payload, ({ data }: { data: VideoPage }) => this.takePage(data));
  }

  private loadHighLightVideoData(): void {
    this.request(
      ActionType.GO_VIDEO__HIGH_LIGHT_FETCH,
      undefined,
      ({ data: { data: list } }: { data: { data: VideoRecord[] } }) => {
        this.takePage({ total: list.length, lastCursor: "", hasNextPage: false, list });
        this.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { highLightVideos: list }));
      },
    );
  }

  private loadSaved(setId: string | undefined): void {
    const { state } = this;
    const take = (terms: readonly SavedTerm[]) => {
      state.totalCount = terms.length;
      state.lastCursor = "";
      state.noMore = true;
      const videos = terms.map(convertVocabularyToVideoGo);
      state.videoList = mergeList(
        null,
        videos.map((video) => [video._id, video]),
      );
      state.videoInfoList?.replace(
        terms.map(convertVocabularyToVideoSearch).map((video) => [video.videoId, video]),
      );
    };
    if (setId === undefined) {
      runInAction(() => {
        take([]);
        this.finish(ActivityState.INACTIVE);
      });
      return;
    }
    this.request(
      ActionType.VIDEO__ALL_FETCH,
      { setId, sortType: VocabularySortType.SORT_BY_UPDATE_TIME_DESC },
      ({ vocabularyList }: { vocabularyList: SavedTerm[] }) => take(vocabularyList),
    );
  }

  private request<Answer>(
    type: ActionType,
    payload: object | undefined,
    take: (answer: Answer) => void,
  ): void {
    this.round += 1;
    const { round } = this;
    const settle = (state: ActivityState, act?: () => void) => {
      if (round !== this.round) return;
      runInAction(() => {
        act?.();
        this.finish(state);
      });
    };
    runInAction(() => this.state.fetchState.set(ActivityState.ACTIVE));
    this.eventBus.pubsub(
      createAction(type, payload),
      group(
        once(`${type}_SUCCEEDED` as ActionType, (answer: Answer) =>
          settle(ActivityState.INACTIVE, () => take(answer)),
        ),
        once(`${type}_FAILED` as ActionType, () => settle(ActivityState.ERROR)),
      ),
    );
  }

  private takePage({ total, lastCursor, hasNextPage, list }: VideoPage): void {
    const { state } = this;
    const before = state.lastCursor ? state.videoList : null;
    state.totalCount = total;
    state.lastCursor = lastCursor;
    state.noMore = !hasNextPage;
    state.videoList = mergeList(
      before,
      list.map((video) => [video._id, convertToObservableGoVideo(video)]),
    );
  }

  private takeCategories(results: readonly CategoryResult[]): void {
    const { state } = this;
    const sorted = [...results].sort((a, b) => b.total - a.total);
    const { catId = "", total = 0, lastCursor = "", list = [] } = sorted[0] ?? {};
    if (!state.catId) {
      state.catId = catId;
      state.categoriesFilterLayout = sorted.map((result) => ({ catId: result.catId, total: result.total }));
    }
    const listed = (state.videoList?.size ?? 0) + list.length;
    this.takePage({ total, lastCursor, hasNextPage: listed < total, list });
  }

  private finish(fetchState: ActivityState): void {
    this.state.fetchState.set(fetchState);
    this.state.isRefreshing.set(false);
  }
}
