import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { mergeList } from "@/core/utils/mergeList";
import { sleep } from "@/core/utils/sleep";
import type { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import type { WordHuntHit } from "@/state/word-hunt/WordHuntHit";

/** Between two searches, so that the service is not rushed. */
const PAUSE = 500;

/** Finds the places in videos where words are spoken. */
export class WordHuntDelegate {
  /** Counts the walks through several texts: only the latest goes on. */
  private walk = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly wordState: ObservableWordHuntState,
  ) {}

  readonly stopVideo = (): void => {
    this.wordState.stopVideo = true;
  };

  /** Finds a text and keeps its hits in the state. */
  async fetchWordHunt(text: string): Promise<readonly WordHuntHit[]> {
    const search = { text, isGetLinkVideo: false };
    const { data } = await this.eventBus.request(ActionType.API_VIDEO__SEARCH_WORD, search);
    if (data.length > 0)
      runInAction(() => {
        this.wordState.wordHunts = mergeList(this.wordState.wordHunts, [[text, data]]);
      });
    return data;
  }

  /** Finds more places in the same video. */
  async fetchMoreHits(params: PayloadOf<ActionType.API_VIDEO__GET_HIT_WORD_HUNT>["params"]) {
    const { data } = await this.eventBus.request(ActionType.API_VIDEO__GET_HIT_WORD_HUNT, { params });
    return data;
  }

  async fetchWordHuntFull(params: PayloadOf<ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL>["params"]) {
    const { data } = await this.eventBus.request(ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL, { params });
    return data;
  }

  /**
   * Finds the texts one after the other, and answers whether the walk has come to its end. A search that fails does
   * not keep the others from their hits: the first failure is thrown at the end.
   */
  async fetchWordHuntRollBack(texts: readonly string[]): Promise<boolean> {
    const walk = ++this.walk;
    const failures: unknown[] = [];
    for (const text of texts) {
      await this.fetchWordHunt(text).catch((caught) => failures.push(caught));
      await sleep(PAUSE);
      if (walk !== this.walk) return false;
    }
    if (failures.length > 0) throw failures[0];
    return true;
  }

  /** Ends the walk through several texts. */
  readonly stopWalk = (): void => {
    this.walk++;
  };
}
