import { observable } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { StoredContent } from "@/core/stores/StoredContent";

const MAX_ENTRIES = 10_000;

/** Translations that need not be asked for again. */
export class ObservableTranslateCacheStore extends ObservableStore {
  /** By the key that `getKeyTrans` makes of a text and a language; the oldest first. */
  readonly transCache = observable.map<string, string>(undefined, { deep: false });
  private readonly stored = new StoredContent<[string, string][]>("saveTranCache", {
    take: (stored) => {
      const added = [...this.transCache];
      this.transCache.replace([...(Array.isArray(stored) ? stored : []), ...added]);
    },
    give: () => [...this.transCache],
  });

  load(): Promise<void> {
    return this.stored.load();
  }

  save(): void {
    const excess = this.transCache.size - MAX_ENTRIES;
    for (const key of [...this.transCache.keys()].slice(0, Math.max(excess, 0))) this.transCache.delete(key);
    this.stored.save();
  }

  /** A translation is the same for every learner. */
  override reset(): void {}
}
