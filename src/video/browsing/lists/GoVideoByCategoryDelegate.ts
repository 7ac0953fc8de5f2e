/*
 * Requests rows of clips for categories and levels, then replaces the rows, the shared clips and
 * the fetch state in one step. Calls may overlap: each takes a number, and only the latest may
 * change the state when its answer or failure arrives. The state object is handed in, so whoever
 * holds it sees the result.
 */
import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { mergeList } from "@/core/utils/mergeList";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import {
  ObservableGoVideoByCategory,
  type ObservableGoVideoByCategoryListState,
} from "./ObservableGoVideoByCategory";

/** Loads a row of clips for each category that the learner likes. */
export class GoVideoByCategoryDelegate {
  /**
   * The number of the latest call; earlier calls compare theirs with it.
   */
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly categoryStore: Pick<ObservableCategoryStore, "categoryList">,
    private readonly state: ObservableGoVideoByCategoryListState,
  ) {}

  /**
   * Without categories, all of the home page are loaded. The rows shown stay until the new ones are there; false when
   * these fail, or others are wanted meanwhile.
   */
  async fetchByOption(categories: readonly string[], levels: readonly number[]): Promise<boolean> {
    this.round += 1;
    // Keeps this call's own number, since the field may grow while the request runs.
    const { round, state } = this;
    const payload = {
      settings: { favorite: categories, level: levels },
      allCategoryList: this.categoryStore.categoryList,
    };
    runInAction(() => state.fetchState.set(ActivityState.ACTIVE));
    try {
      const answer = await this.eventBus.request(ActionType.GO_VIDEO_BY_CATEGORY__FETCH, payload);
      // If call 1 is answered after call 2 has begun, it finds 1 against 2 and drops its rows.
      if (round !== this.round) return false;
      this.take(answer);
      return true;
    } catch {
      // A late failure must not mark a newer load as failed.
      if (round === this.round) runInAction(() => state.fetchState.set(ActivityState.ERROR));
      return false;
    }
  }

  private take({ data, clipsCache }: PayloadOf<ActionType.GO_VIDEO_BY_CATEGORY__FETCH_SUCCEEDED>): void {
    // One action, so observers never see new rows with the old clips.
    runInAction(() => {
      // Categories without clips get no row: lists of 6, 0 and 4 clips leave two rows.
      const rows = data.filter(({ list }) => list.length > 0);
      this.state.videoList = mergeList(
        null,
        rows.map((row) => [row.id, new ObservableGoVideoByCategory(row)]),
      );
      this.state.clipsCaches = mergeList(
        null,
        Object.values(clipsCache).map((clip) => [clip._id, convertToObservableGoVideo(clip)]),
      );
      this.state.fetchState.set(ActivityState.INACTIVE);
    });
  }
}
