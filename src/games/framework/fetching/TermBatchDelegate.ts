import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";

interface PrepareCallbacks {
  onPreparing(): void;
  onPrepareSucceeded(): void;
  onPrepareFailed(failure: Failure): void;
}

export interface BatchCallbacks {
  /** `noMore`: this was the last batch. */
  onFetchSucceeded(vocabularyList: SavedTerm[], noMore: boolean): void;
  onFetchFailed(failure: Failure): void;
}

/** Fetches the terms of a game bit by bit while it is played. Each of them has a meaning, and comes once. */
export class TermBatchDelegate {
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
    onFetchSucceeded(batch.vocabularyList, batch.noMore);
  }

  clearFetch(): void {
    this.eventBus.publish(createAction(ActionType[`${this.game}__CLEAR_FETCH_VOCABULARY`]));
  }
}
