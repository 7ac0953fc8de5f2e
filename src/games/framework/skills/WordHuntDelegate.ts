import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { mergeList } from "@/core/utils/mergeList";
import type { ObservableWordHuntState } from "@/state/wordHunt/ObservableWordHuntState";
import type { WordHuntHit } from "@/state/wordHunt/ObservableWordHuntStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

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
  readonly getWordHunt = (text: string, callbacks: WordHuntCallbacks): void => {
    this.request(
      "SEARCH_WORD",
      "SEARCHING_WORD",
      { text, isGetLinkVideo: false },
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
  readonly getMoreHits = <Data>(params: object, callbacks: WordHuntCallbacks<Data>): void =>
    this.request("GET_HIT_WORD_HUNT", "GETTING_HIT_WORD_HUNT", { params }, callbacks);

  readonly getWordHuntFull = <Data>(params: object, callbacks: WordHuntCallbacks<Data>): void =>
    this.request("SEARCH_WORD_HUNT_FULL", "SEARCHING_WORD_HUNT_FULL", { params }, callbacks);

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

  private request<Data>(
    name: "SEARCH_WORD" | "GET_HIT_WORD_HUNT" | "SEARCH_WORD_HUNT_FULL",
    progress: "SEARCHING_WORD" | "GETTING_HIT_WORD_HUNT" | "SEARCHING_WORD_HUNT_FULL",
    payload: object,
    { onActioning, onSucceeded, onFailed }: WordHuntCallbacks<Data>,
  ): void {
    this.eventBus.pubsub(
      createAction(ActionType[`API_VIDEO__${name}`], payload),
      group(
        on(ActionType[`API_VIDEO__${progress}`], () => onActioning()),
        once(ActionType[`API_VIDEO__${name}_SUCCEEDED`], ({ data }: { data: Data }) => onSucceeded(data)),
        once(ActionType[`API_VIDEO__${name}_FAILED`], (failure: Failure) => onFailed(failure)),
      ),
    );
  }
}
