import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { ObservableSelectImage } from "./ObservableSelectImage";

interface Gif {
  images?: { original?: { url?: string } };
}

const GIFS_PER_PAGE = 20;

/** Finds pictures for a term on the web, or moving ones. */
export class SelectImageDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableSelectImage,
    private readonly type: "giphy" | "internet",
  ) {}

  readonly search = (): void => {
    runInAction(() => {
      this.model.photosFromStore = [];
      this.model.stopLoadMore = false;
    });
    this.fetch();
  };

  readonly loadMore = (): void => {
    const { searchState, stopLoadMore } = this.model;
    if (searchState === ActivityState.INACTIVE && !stopLoadMore) this.fetch();
  };

  private fetch(): void {
    const { term, photosFromStore } = this.model;
    runInAction(() => {
      this.model.searchState = ActivityState.ACTIVE;
    });
    const { length } = photosFromStore;
    const [request, succeeded, failed, start] =
      this.type === "giphy"
        ? // The service has no pages: it gives a longer list.
          ([
            ActionType.IMAGE__SEARCH_GIPHY_IMAGES,
            ActionType.IMAGE__SEARCH_GIPHY_IMAGES_SUCCEEDED,
            ActionType.IMAGE__SEARCH_GIPHY_IMAGES_FAILED,
            length + GIFS_PER_PAGE,
          ] as const)
        : ([
            ActionType.IMAGE__SEARCH_GOOGLE_IMAGES,
            ActionType.IMAGE__SEARCH_GOOGLE_IMAGES_SUCCEEDED,
            ActionType.IMAGE__SEARCH_GOOGLE_IMAGES_FAILED,
            length,
          ] as const);
    const isCurrent = () => this.model.term === term && this.model.photosFromStore === photosFromStore;
    this.eventBus.pubsub(
      createAction(request, { text: term, start }),
      group(
        once(succeeded, (found: readonly (string | Gif)[]) => {
          if (isCurrent()) this.take(found);
        }),
        once(failed, () => {
          if (isCurrent()) this.end(ActivityState.ERROR);
        }),
      ),
    );
  }

  private take(found: readonly (string | Gif)[]): void {
    const { photosFromStore } = this.model;
    const addresses = found.flatMap((each) => {
      const address = typeof each === "string" ? each : each.images?.original?.url;
      return address ? [address] : [];
    });
    const all = [...new Set([...photosFromStore, ...addresses])];
    runInAction(() => {
      this.model.stopLoadMore = all.length === photosFromStore.length;
      this.model.photosFromStore = all;
    });
    this.end(ActivityState.INACTIVE);
  }

  private end(result: ActivityState): void {
    runInAction(() => {
      this.model.searchState = result;
    });
  }
}
