/*
 * Keeps the sync flags in step with the course of a round, which ends either by completing or by
 * being stopped.
 */
import { ActionType } from "../actions/ActionType";
import type { ObservableSyncStore } from "./ObservableSyncStore";
import { type Handlers, StoreReducer } from "./StoreReducer";

export class SyncStoreReducer extends StoreReducer {
  constructor(private readonly syncStore: ObservableSyncStore) {
    super();
  }

  /**
   * Also clears the vocabulary flag, so a round that ends during that step does not leave it set.
   */
  private end(hasFailed: boolean): void {
    this.syncStore.hasFailed = hasFailed;
    this.syncStore.isSyncVocabulary = false;
    this.syncStore.currentState = "NOT_SYNCING";
  }

  protected override readonly handlers: Handlers = {
    [ActionType.SYNC__SYNCING]: () => {
      this.syncStore.currentState = "SYNCING";
    },
    [ActionType.SYNC__SYNC_COMPLETED]: ({ hasFailed }) => this.end(hasFailed),
    // A stopped round counts as failed, since it carries no result of its own.
    [ActionType.SYNC__STOP]: () => this.end(true),
    [ActionType.SYNC__VOCABULARY_SYNCING]: () => {
      this.syncStore.isSyncVocabulary = true;
    },
    [ActionType.SYNC__VOCABULARY_SYNC_COMPLETED]: () => {
      this.syncStore.isSyncVocabulary = false;
    },
  };
}
