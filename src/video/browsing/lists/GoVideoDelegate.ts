/*
 * Feeds one list state from several sources: paged requests to the catalogue, a search, and the
 * learner's saved sets. Each method hands `state.start` a loader that turns its answer into a page
 * of items with a cursor and an end mark. Side effects that belong to a page wait in its
 * `onListed`. A search over several categories settles on one of them, remembered in
 * `state.catId`, which `reset` sets or empties.
 */
import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { Page } from "@/ui-framework/lists/PagedList";
import type { VideoPage, VideoQuery } from "../../catalogue/VideoApi";
import { convertVocabularyToVideoGo, convertVocabularyToVideoSearch } from "./savedVideos";

/**
 * WATCHED and FAVORITE read the learner's sets; the others ask the catalogue.
 */
export enum GoVideoListType {
  RECENTLY = "recently",
  CATEGORY_ID = "categoryId",
  WATCHED = "WATCHED",
  FAVORITE = "FAVORITE",
  HIGH_LIGHT = "HIGH_LIGHT",
}

interface ListQuery {
  /** The category, for a list of one. */
  id?: string;
  number?: number;
  options?: VideoQuery;
}

/**
 * The answer for a single category doesn't tell whether more follows, so toCategoryPage works that
 * out.
 */
interface CategoryResult extends Omit<VideoPage, "hasNextPage"> {
  catId: string;
}

/**
 * An empty page also ends the list, even when the server promises more; otherwise loading could go
 * on without gaining anything.
 */
const toPage = ({ total, lastCursor, hasNextPage, list }: VideoPage): Page<ObservableGoVideo, string> => ({
  items: list.map((video) => convertToObservableGoVideo(video)),
  noMore: !hasNextPage || list.length === 0,
  cursor: lastCursor,
  totalCount: total,
});

/** Lists videos of the catalogue, or those that the learner keeps. What is shown stays until the new ones are there. */
export class GoVideoDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "watched" | "favorite">,
    readonly state: ObservableGoVideoListState,
  ) {}

  /**
   * Returns at once; the outcome shows in `state`. `number` and `options` matter only to the two
   * paged types, and `id` only to CATEGORY_ID.
   */
  fetch(type: GoVideoListType, { id = "", number, options }: ListQuery = {}): void {
    const { eventBus } = this;
    if (type === GoVideoListType.RECENTLY)
      this.listPages((lastCursor) =>
        eventBus.request(ActionType.GO_VIDEO__RECENTLY_FETCH, { lastCursor, number, options }),
      );
    else if (type === GoVideoListType.CATEGORY_ID)
      this.listPages((lastCursor) =>
        eventBus.request(ActionType.GO_VIDEO__BY_CATEGORY_FETCH, { lastCursor, number, options, id }),
      );
    else if (type === GoVideoListType.HIGH_LIGHT) this.loadHighLightVideoData();
    else if (type === GoVideoListType.WATCHED) void this.loadIsWatchedData();
    else void this.loadSaved(this.setStore.favorite?.setId);
  }

  /** With categories among the options, the one with the most hits is listed; `reset` chooses another. */
  searchVideo({ text, options = {}, number }: ListQuery & { text: string }): void {
    void this.state.start<string>(async ({ cursor: after = "", listed }) => {
      // Read inside the loader and not before it, so a page loaded after a category was settled
      // asks for that category alone.
      const { catId } = this.state;
      const { data } = await this.eventBus.request(ActionType.GO_VIDEO__SEARCH, {
        text,
        options: catId ? { ...options, categories: [catId] } : options,
        number,
        after,
      });
      // A plain page has its own `list`; otherwise the answer holds one result for each category.
      return "list" in data ? toPage(data) : this.toCategoryPage(data, listed);
    });
  }

  /** False when they could not be read, or another list was wanted meanwhile. */
  loadIsWatchedData(): Promise<boolean> {
    return this.loadSaved(this.setStore.watched?.setId);
  }

  loadPlayList(setId: string): void {
    void this.listSaved(
      async () => (await this.eventBus.request(ActionType.VIDEO__PLAY_LIST_FETCH, { setId })).vocabularyList,
    );
  }

  /** Empties the list for another one. `catId` chooses among the categories of a search. */
  @action reset(catId = ""): void {
    const { state } = this;
    state.clear();
    state.catId = catId;
    // When a category is chosen the layout stays, so that the learner can still switch to the
    // others.
    if (!catId) state.categoriesFilterLayout = [];
  }

  private listPages(fetchAfter: (lastCursor: string) => Promise<{ data: VideoPage }>): void {
    // The first page has no cursor yet and asks with an empty one.
    void this.state.start<string>(async ({ cursor = "" }) => toPage((await fetchAfter(cursor)).data));
  }

  private loadHighLightVideoData(): void {
    void this.state.start(async () => {
      const { data: highLightVideos } = (await this.eventBus.request(ActionType.GO_VIDEO__HIGH_LIGHT_FETCH))
        .data;
      return {
        items: highLightVideos.map((video) => convertToObservableGoVideo(video)),
        noMore: true,
        // Stores the videos as they were received, not the observable ones made for the list.
        onListed: () =>
          this.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { highLightVideos })),
      };
    });
  }

  /** A list in which the learner has never kept anything has no set. */
  private loadSaved(setId: string | undefined): Promise<boolean> {
    const sortType = VocabularySortType.SORT_BY_UPDATE_TIME_DESC;
    // Without a set no request is made, but the empty list takes the same path, so it replaces
    // what was shown.
    return this.listSaved(async () =>
      setId === undefined
        ? []
        : (await this.eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId, sortType })).vocabularyList,
    );
  }

  private async listSaved(fetchTerms: () => Promise<readonly SavedTerm[]>): Promise<boolean> {
    // Turns true only in `onListed`, so a load that failed or was overtaken answers false.
    let isListed = false;
    await this.state.start(async () => {
      const terms = await fetchTerms();
      return {
        items: terms.map(convertVocabularyToVideoGo),
        noMore: true,
        onListed: () => {
          // The same terms in a second form, by video id; replaced along with the list so that the
          // two match.
          this.state.videoInfoList?.replace(
            terms.map(convertVocabularyToVideoSearch).map((video) => [video.videoId, video]),
          );
          isListed = true;
        },
      };
    });
    return isListed;
  }

  private toCategoryPage(
    results: readonly CategoryResult[],
    listed: number,
  ): Page<ObservableGoVideo, string> {
    const { state } = this;
    // Sorts a copy, most hits first. With no results at all, the defaults below make an empty last
    // page.
    const sorted = [...results].sort((a, b) => b.total - a.total);
    const { catId = "", total = 0, lastCursor = "", list = [] } = sorted[0] ?? {};
    // With 12 hits, 0 listed before and 10 in this answer, 10 < 12 means that more follows; 2
    // further ones make 12 and end it.
    return {
      ...toPage({ total, lastCursor, list, hasNextPage: list.length > 0 && listed + list.length < total }),
      onListed: () => {
        // A category chosen already is kept, and so is the layout of the search that offered it.
        if (state.catId) return;
        state.catId = catId;
        state.categoriesFilterLayout = sorted.map((result) => ({ catId: result.catId, total: result.total }));
      },
    };
  }
}
