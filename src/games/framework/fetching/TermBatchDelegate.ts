import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

interface PrepareCallbacks {
  onPreparing(): void;
  onPrepareSucceeded(): void;
  onPrepareFailed(failure: Failure): void;
}

export interface BatchCallbacks {
  /** `noMore`: this was the last batch. `total`: so many terms come in all of them. */
  onFetchSucceeded(vocabularyList: SavedTerm[], noMore: boolean, total?: number): void;
  onFetchFailed(failure: Failure): void;
}

/** A game under way, as far as its supply of terms goes. */
export interface BatchedPlay {
  screen: { noMoreVocabulary: boolean; readonly gameState: { waitingForFetching: boolean } };
  dialogDelegate: Pick<DialogDelegate, "showWaiting" | "endWaiting">;
  getNumberOfQuestionLeft(): number;
  addVocabularyToQueue(terms: SavedTerm[]): void;
  /** Asks the next question; without terms, and without more to come, it ends the game. */
  next(): void;
  quit(): void;
}

const thresholds = { REFLEX: config.reflex.fetchTriggerThreshold, ATOM: config.atom.fetchTriggerThreshold };

/** Fetches the terms of a game bit by bit while it is played. Each of them has a meaning, and comes once. */
export class TermBatchDelegate {
  private isRefilling = false;
  /** Counts the games, so that terms fetched for an earlier one don't come into the next. */
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    private readonly game: "REFLEX" | "ATOM",
  ) {}

  /** Without names the whole word book is played. */
  async prepareFetch(
    selectedCategoryNames: readonly string[] | undefined,
    { onPreparing, onPrepareSucceeded, onPrepareFailed }: PrepareCallbacks,
  ): Promise<void> {
    const setId = this.setStore.existingCurrentSetId;
    try {
      await this.eventBus.request(
        ActionType[`${this.game}__PREPARE_FETCH_VOCABULARY`],
        { setId, selectedCategoryNames: selectedCategoryNames?.slice() },
        { onProgress: () => onPreparing() },
      );
    } catch (caught) {
      onPrepareFailed(toFailure(caught));
      return;
    }
    onPrepareSucceeded();
  }

  async fetch({ onFetchSucceeded, onFetchFailed }: BatchCallbacks): Promise<void> {
    let batch: PayloadOf<ActionType.ATOM__FETCH_VOCABULARY_SUCCEEDED>;
    try {
      batch = await this.eventBus.request(ActionType[`${this.game}__FETCH_VOCABULARY`]);
    } catch (caught) {
      onFetchFailed(toFailure(caught));
      return;
    }
    onFetchSucceeded(batch.vocabularyList, batch.noMore, batch.total);
  }

  /** The next terms are there before the last ones have been asked. */
  fetchVocabularyIfBelowThreshold(play: BatchedPlay): void {
    const isEnough = play.getNumberOfQuestionLeft() >= thresholds[this.game];
    if (!play.screen.noMoreVocabulary && !this.isRefilling && !isEnough) this.refill(play, false);
  }

  /** For a game whose queue is empty while more terms are to come. Closing the dialog leaves the game. */
  showWaitingLightBox(play: BatchedPlay): void {
    const { gameState } = play.screen;
    runInAction(() => {
      gameState.waitingForFetching = true;
    });
    play.dialogDelegate.showWaiting(strings.Preparing_wait, () => {
      if (gameState.waitingForFetching) play.quit();
    });
    this.fetchVocabularyIfBelowThreshold(play);
  }

  private refill(play: BatchedPlay, isLastTry: boolean): void {
    const { round } = this;
    this.isRefilling = true;
    void this.fetch({
      onFetchSucceeded: (terms, noMore) => {
        if (round === this.round) this.takeBatch(play, terms, noMore);
      },
      onFetchFailed: () => {
        if (round !== this.round) return;
        this.isRefilling = false;
        // While there are questions left, the next one asks again.
        if (!play.screen.gameState.waitingForFetching) return;
        if (isLastTry) this.takeBatch(play, [], true);
        else this.refill(play, true);
      },
    });
  }

  private takeBatch(play: BatchedPlay, terms: SavedTerm[], noMore: boolean): void {
    const { screen } = play;
    const isWaiting = screen.gameState.waitingForFetching;
    this.isRefilling = false;
    runInAction(() => {
      play.addVocabularyToQueue(terms);
      screen.noMoreVocabulary = noMore;
      screen.gameState.waitingForFetching = false;
    });
    if (isWaiting) play.dialogDelegate.endWaiting(() => play.next());
  }

  clearFetch(): void {
    this.round++;
    this.isRefilling = false;
    this.eventBus.publish(createAction(ActionType[`${this.game}__CLEAR_FETCH_VOCABULARY`]));
  }
}
