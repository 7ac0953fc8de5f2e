import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { mergeList } from "@/core/utils/mergeList";
import { sleep } from "@/core/utils/sleep";
import type { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import type { WordHuntHit } from "@/state/word-hunt/WordHuntHit";

interface WordHuntCallbacks<Data = readonly WordHuntHit[]> {
  onActioning(): void;
  /** A walk through several texts ends without data. */
  onSucceeded(data?: Data): void;
  onFailed(failure: Failure): void;
}

/** Between two searches, so that the service is not rushed. */
const PAUSE = 500;

/** Finds the places in videos where words are spoken. Its operations can be handed on as callbacks. */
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
  readonly fetchWordHunt = (text: string, callbacks: WordHuntCallbacks): Promise<void> => {
    const search = { text, isGetLinkVideo: false };
    return this.tell(
      this.eventBus.request(ActionType.API_VIDEO__SEARCH_WORD, search, {
        onProgress: () => callbacks.onActioning(),
      }),
      {
        ...callbacks,
        onSucceeded: (hits: readonly WordHuntHit[] = []) => {
          if (hits.length > 0)
            runInAction(() => {
              this.wordState.wordHunts = mergeList(this.wordState.wordHunts, [[text, hits]]);
            });
          callbacks.onSucceeded(hits);
        },
      },
    );
  };

  /** Finds more places in the same video. */
  readonly fetchMoreHits = (
    params: PayloadOf<ActionType.API_VIDEO__GET_HIT_WORD_HUNT>["params"],
    callbacks: WordHuntCallbacks<PayloadOf<ActionType.API_VIDEO__GET_HIT_WORD_HUNT_SUCCEEDED>["data"]>,
  ): Promise<void> =>
    this.tell(
      this.eventBus.request(
        ActionType.API_VIDEO__GET_HIT_WORD_HUNT,
        { params },
        { onProgress: () => callbacks.onActioning() },
      ),
      callbacks,
    );

  readonly fetchWordHuntFull = (
    params: PayloadOf<ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL>["params"],
    callbacks: WordHuntCallbacks<PayloadOf<ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL_SUCCEEDED>["data"]>,
  ): Promise<void> =>
    this.tell(
      this.eventBus.request(
        ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL,
        { params },
        { onProgress: () => callbacks.onActioning() },
      ),
      callbacks,
    );

  /**
   * Finds the texts one after the other, from the one at `index` on. A search that fails does not keep the others
   * from their hits: the first failure is told at the end.
   */
  readonly fetchWordHuntRollBack = async (
    texts: readonly string[],
    index: number,
    callbacks: WordHuntCallbacks,
  ): Promise<void> => {
    const walk = ++this.walk;
    const failures: Failure[] = [];
    for (const text of texts.slice(index)) {
      callbacks.onActioning();
      await this.fetchWordHunt(text, {
        onActioning() {},
        onSucceeded() {},
        onFailed: (failure) => failures.push(failure),
      });
      await sleep(PAUSE);
      if (walk !== this.walk) return;
    }
    callbacks.onActioning();
    if (failures[0]) callbacks.onFailed(failures[0]);
    else callbacks.onSucceeded();
  };

  /** Ends the walk through several texts, without a word to its caller. */
  readonly stopWalk = (): void => {
    this.walk++;
  };

  private async tell<Data>(
    answer: Promise<{ data: Data }>,
    { onSucceeded, onFailed }: WordHuntCallbacks<Data>,
  ): Promise<void> {
    let data: Data;
    try {
      ({ data } = await answer);
    } catch (caught) {
      onFailed(toFailure(caught));
      return;
    }
    onSucceeded(data);
  }
}
