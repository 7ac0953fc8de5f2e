import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { mergeList } from "@/core/utils/mergeList";
import type { ObservableWordHuntState } from "@/state/wordHunt/ObservableWordHuntState";
import type { WordHuntHit } from "@/state/wordHunt/ObservableWordHuntStore";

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
  constructor(
    private readonly eventBus: EventBus,
    private readonly wordState: ObservableWordHuntState,
  ) {}

  readonly stopVideo = (): void => {
    this.wordState.stopVideo = true;
  };

  /** Finds a text and keeps its hits in the state. */
  readonly getWordHunt = (text: string, callbacks: WordHuntCallbacks): Promise<void> => {
    const search = { text, isGetLinkVideo: false };
    return this.tell(
      this.eventBus.request(ActionType.API_VIDEO__SEARCH_WORD, search, {
        onProgress: () => callbacks.onActioning(),
      }),
      {
        ...callbacks,
        onSucceeded: (hits: readonly WordHuntHit[] = []) => {
          if (hits.length > 0) this.wordState.wordHunts = mergeList(this.wordState.wordHunts, [[text, hits]]);
          callbacks.onSucceeded(hits);
        },
      },
    );
  };

  /** Finds more places in the same video. */
  readonly getMoreHits = (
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

  readonly getWordHuntFull = (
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

  /** Finds the texts one after the other, from the one at `index` on. A failure ends the walk without a word. */
  readonly getWordHuntRollBack = (
    texts: readonly string[],
    index: number,
    callbacks: WordHuntCallbacks,
  ): void => {
    callbacks.onActioning();
    const text = texts[index];
    if (text === undefined) {
      callbacks.onSucceeded();
      return;
    }
    this.getWordHunt(text, {
      onActioning: () => {},
      onSucceeded: () => {
        setTimeout(() => this.getWordHuntRollBack(texts, index + 1, callbacks), PAUSE);
      },
      onFailed: () => {},
    });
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
