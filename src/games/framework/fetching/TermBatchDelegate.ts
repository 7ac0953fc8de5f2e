import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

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
  prepareFetch(
    selectedCategoryNames: readonly string[] | undefined,
    { onPreparing, onPrepareSucceeded, onPrepareFailed }: PrepareCallbacks,
  ): void {
    const setId = this.setStore.existingCurrentSetId;
    this.eventBus.pubsub(
      createAction(ActionType[`${this.game}__PREPARE_FETCH_VOCABULARY`], {
        setId,
        selectedCategoryNames: selectedCategoryNames?.slice(),
      }),
      group(
        on(ActionType[`${this.game}__PREPARING_FETCH_VOCABULARY`], () => onPreparing()),
        once(ActionType[`${this.game}__PREPARE_FETCH_VOCABULARY_SUCCEEDED`], () => onPrepareSucceeded()),
        once(ActionType[`${this.game}__PREPARE_FETCH_VOCABULARY_FAILED`], (failure: Failure) =>
          onPrepareFailed(failure),
        ),
      ),
    );
  }

  fetch({ onFetchSucceeded, onFetchFailed }: BatchCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType[`${this.game}__FETCH_VOCABULARY`]),
      group(
        once(
          ActionType[`${this.game}__FETCH_VOCABULARY_SUCCEEDED`],
          ({ vocabularyList, noMore }: { vocabularyList: SavedTerm[]; noMore: boolean }) =>
            onFetchSucceeded(vocabularyList, noMore),
        ),
        once(ActionType[`${this.game}__FETCH_VOCABULARY_FAILED`], (failure: Failure) =>
          onFetchFailed(failure),
        ),
      ),
    );
  }

  clearFetch(): void {
    this.eventBus.publish(createAction(ActionType[`${this.game}__CLEAR_FETCH_VOCABULARY`]));
  }
}
