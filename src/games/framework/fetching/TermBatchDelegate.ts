import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** `noMore`: this was the last one. `total`: so many terms come in all of them. */
export type TermBatch = PayloadOf<ActionType.ATOM__FETCH_VOCABULARY_SUCCEEDED>;

/** A game under way, as far as its supply of terms goes. */
export interface BatchedPlay {
  screen: { noMoreVocabulary: boolean; readonly gameState: { waitingForFetching: boolean } };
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
    private readonly screen: Pick<ScreenTools, "dialogDelegate" | "eventBus" | "rootStore">,
    private readonly game: "REFLEX" | "ATOM",
  ) {}

  /** Without names the whole word book is played. */
  async prepareFetch(
    selectedCategoryNames: readonly string[] | undefined,
    onProgress: () => void,
  ): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    const setId = rootStore.setStore.existingCurrentSetId;
    await eventBus.request(
      ActionType[`${this.game}__PREPARE_FETCH_VOCABULARY`],
      { setId, selectedCategoryNames: selectedCategoryNames?.slice() },
      { onProgress },
    );
  }

  fetch(): Promise<TermBatch> {
    return this.screen.eventBus.request(ActionType[`${this.game}__FETCH_VOCABULARY`]);
  }

  /** The next terms are there before the last ones have been asked. */
  fetchVocabularyIfBelowThreshold(play: BatchedPlay): void {
    const isEnough = play.getNumberOfQuestionLeft() >= thresholds[this.game];
    if (!play.screen.noMoreVocabulary && !this.isRefilling && !isEnough) void this.refill(play);
  }

  /** For a game whose queue is empty while more terms are to come. Closing the dialog leaves the game. */
  showWaitingLightBox(play: BatchedPlay): void {
    const { gameState } = play.screen;
    runInAction(() => {
      gameState.waitingForFetching = true;
    });
    this.screen.dialogDelegate.showWaiting(strings.Preparing_wait, () => {
      if (gameState.waitingForFetching) play.quit();
    });
    this.fetchVocabularyIfBelowThreshold(play);
  }

  private async refill(play: BatchedPlay): Promise<void> {
    const { round } = this;
    this.isRefilling = true;
    const tryFetch = () => this.fetch().catch(() => undefined);
    let batch = await tryFetch();
    // While there are questions left, the next one asks again.
    if (!batch && round === this.round && play.screen.gameState.waitingForFetching) {
      batch = (await tryFetch()) ?? { vocabularyList: [], noMore: true, total: 0 };
    }
    if (round !== this.round) return;
    this.isRefilling = false;
    if (batch) this.takeBatch(play, batch);
  }

  private takeBatch(play: BatchedPlay, { vocabularyList, noMore }: TermBatch): void {
    const { screen } = play;
    const isWaiting = screen.gameState.waitingForFetching;
    runInAction(() => {
      play.addVocabularyToQueue(vocabularyList);
      screen.noMoreVocabulary = noMore;
      screen.gameState.waitingForFetching = false;
    });
    if (isWaiting) this.screen.dialogDelegate.endWaiting(() => play.next());
  }

  clearFetch(): void {
    this.round++;
    this.isRefilling = false;
    this.screen.eventBus.publish(createAction(ActionType[`${this.game}__CLEAR_FETCH_VOCABULARY`]));
  }
}
