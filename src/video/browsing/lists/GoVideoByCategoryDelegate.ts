import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { mergeList } from "@/core/utils/mergeList";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";
import { ObservableGoVideoByCategory } from "@/state/content/ObservableGoVideoByCategory";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { ObservableGoVideoByCategoryListState } from "./ObservableGoVideoByCategoryListState";

interface Answer {
  data: ConstructorParameters<typeof ObservableGoVideoByCategory>[0][];
  clipsCache: Readonly<Record<string, VideoRecord>>;
}

/** Loads a row of clips for each category that the learner likes. */
export class GoVideoByCategoryDelegate {
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly categoryStore: Pick<ObservableCategoryStore, "categoryList">,
    private readonly state: ObservableGoVideoByCategoryListState,
  ) {}

  /** Without categories, all of the home page are loaded. The rows shown stay until the new ones are there. */
  fetchByOption(categories: readonly string[], levels: readonly number[], done?: () => void): void {
    this.round += 1;
    const { round } = this;
    runInAction(() => this.state.fetchState.set(ActivityState.ACTIVE));
    const payload = {
      settings: { favorite: categories, level: levels },
      allCategoryList: this.categoryStore.categoryList,
    };
    this.eventBus.pubsub(
      createAction(ActionType.GO_VIDEO_BY_CATEGORY__FETCH, payload),
      group(
        once(ActionType.GO_VIDEO_BY_CATEGORY__FETCH_SUCCEEDED, (answer: Answer) => {
          if (round !== this.round) return;
          this.take(answer);
          done?.();
        }),
        once(ActionType.GO_VIDEO_BY_CATEGORY__FETCH_FAILED, () => {
          if (round === this.round) runInAction(() => this.state.fetchState.set(ActivityState.ERROR));
        }),
      ),
    );
  }

  private take({ data, clipsCache }: Answer): void {
    runInAction(() => {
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
