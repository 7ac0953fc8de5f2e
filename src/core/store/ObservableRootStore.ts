import { runInAction } from "mobx";
import { ObservableStore } from "./ObservableStore";
import type { RootStores } from "./RootStores";
import type { StoreDefinition } from "./StoreDefinition";

/** Its fields are the stores of the table, which the constructor fills in. */
export interface ObservableRootStore extends RootStores {}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor fills every field of the interface
export class ObservableRootStore extends ObservableStore {
  constructor(readonly definitions: readonly StoreDefinition[]) {
    super();
    for (const { name, create } of definitions) Object.assign(this, { [name]: create(this) });
  }

  /** Empties the stores in place, so that everybody who holds one keeps the live one. */
  override reset(other: ObservableRootStore): void {
    const [live, fresh] = [this, other] as unknown as Record<string, unknown>[];
    runInAction(() => {
      for (const { name } of this.definitions) {
        const [store, source] = [live?.[name], fresh?.[name]];
        if (store instanceof ObservableStore && source instanceof ObservableStore) store.reset(source);
      }
    });
  }
}
