/*
 * Ties the translation cache to three actions: initialising the app loads the stored entries, a
 * save request trims and writes them, and forgetting a user deletes them from storage and memory.
 */
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableTranslateCacheStore } from "./ObservableTranslateCacheStore";

export class TranslateCacheStoreReducer extends StoreReducer {
  constructor(private readonly translateCacheStore: ObservableTranslateCacheStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.APP__INITIALIZE]: () => this.translateCacheStore.load(),
    [ActionType.TRANSLATE__CACHE_SAVE]: () => this.translateCacheStore.save(),
    [ActionType.USER__FORGET]: () => this.translateCacheStore.clear(),
  };
}
