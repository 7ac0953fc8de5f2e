/*
 * Runs the search through events: a request is published along with one handler for success and
 * one for failure. Hits, total and cursor go into the word hunt store, progress into the model. A
 * new search empties the store first; a further page goes on from the stored cursor and is added
 * to the list. Answers to a word that is no longer the searched one are dropped.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { ObservableWordHuntStore, WordHuntHit } from "@/state/wordHunt/ObservableWordHuntStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { VideoPage } from "../catalogue/VideoApi";
import type { Hit } from "./Hit";
import type { ObservableWordHuntScreen } from "./ObservableWordHuntScreen";
import "./WordHuntParams";

const PAGE_SIZE = 20;
/** Whoever comes without a word sees at once what the screen does. */
const SAMPLE = "hello";

/** Finds where a word or phrase is spoken in videos. */
export class WordHuntScreenDelegate {
  /**
   * The text of the latest search, not of the field. Handlers compare their own text with it to
   * see whether their answer is still wanted.
   */
  private searched = "";

  constructor(
    private readonly model: ObservableWordHuntScreen,
    private readonly wordHuntStore: ObservableWordHuntStore,
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly onChangeText = (text: string): void =>
    runInAction(() => {
      this.model.text = text;
    });

  readonly search = (): void => {
    this.searched = this.model.text.trim() || SAMPLE;
    runInAction(() => {
      // Must come before the fetch, which reads lastCursor from the store. A null list means that
      // nothing has arrived yet, and loadMore does nothing then.
      Object.assign(this.wordHuntStore, { list: null, total: 0, lastCursor: "", text: this.searched });
    });
    this.fetch("searchState");
  };

  readonly loadMore = (): void => {
    const { list, total } = this.wordHuntStore;
    const { searchState, searchStateMore } = this.model.wordHuntFullState;
    const isBusy = [searchState, searchStateMore].some((state) => state.get() === ActivityState.ACTIVE);
    // With 40 of 45 listed the next page is fetched; at 45, or while either request is under way,
    // nothing happens.
    if (list && list.size < total && !isBusy) this.fetch("searchStateMore");
  };

  readonly openHit = (hit: Hit): void =>
    this.navigatorDelegate.push(ScreenName.WORD_HUNT_DETAIL_SCREEN, { text: this.searched, hit });

  /**
   * The name picks which of the two states shows the progress, so a first search and a further
   * page can be told apart.
   */
  private fetch(name: "searchState" | "searchStateMore"): void {
    const { wordHuntFullState } = this.model;
    // Held for the handlers below, as the searched text may be another one when the answer comes.
    const text = this.searched;
    const end = (state: ActivityState) => {
      wordHuntFullState.isRefreshing.set(false);
      wordHuntFullState[name].set(state);
    };
    runInAction(() => wordHuntFullState[name].set(ActivityState.ACTIVE));
    const params = { text, after: this.wordHuntStore.lastCursor, number: PAGE_SIZE };
    this.eventBus.pubsub(
      createAction(ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL, { params }),
      group(
        once(
          ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL_SUCCEEDED,
          ({ data }: { data: VideoPage<WordHuntHit> }) =>
            runInAction(() => {
              // The answer to an earlier word.
              if (text !== this.searched) return;
              const { wordHuntStore } = this;
              // Keyed by _id: a video that comes again on a later page replaces its earlier entry
              // and keeps its place, so the size counts different videos.
              const hits = [
                ...(wordHuntStore.list ?? []),
                ...data.list.map((hit) => [hit._id, hit] as const),
              ];
              // A new map takes the place of the old one. Without deep, the hits in it stay plain
              // objects.
              wordHuntStore.list = observable.map(hits, { deep: false });
              wordHuntStore.total = data.total;
              wordHuntStore.lastCursor = data.lastCursor;
              end(ActivityState.INACTIVE);
            }),
        ),
        once(ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL_FAILED, () =>
          runInAction(() => text === this.searched && end(ActivityState.ERROR)),
        ),
      ),
    );
  }
}
