import { observable } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { StoredContent } from "@/core/store/StoredContent";

/** All together. Android reads no stored entry beyond 2 MB, and a letter can have three bytes. */
const MOST_CHARACTERS = 500_000;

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
    let room = MOST_CHARACTERS;
    for (const [key, translation] of [...this.transCache].reverse()) {
      room -= key.length + translation.length;
      if (room < 0) this.transCache.delete(key);
    }
    this.stored.save();
  }

  /** Their texts tell what somebody has read and written, who now wants to be forgotten. */
  clear(): void {
    this.stored.delete();
    this.transCache.clear();
  }

  /** A translation is the same for every learner. */
  override reset(): void {}
}
