/*
 * Holds the searched texts of one learner and stores them together with the id of their owner. At
 * sign-in `welcome` compares that id with the new user: a match loads the stored list, anything
 * else empties it and records the new owner. Each change of the list by `add`, `clear` or loading
 * goes through `setHistory`, which drops repeats and limits the length.
 */
import { observableRef, runInAction } from "mobx";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { ObservableStore } from "@/core/store/ObservableStore";
import { StoredContent } from "@/core/store/StoredContent";
import { reportFailure } from "@/core/utils/reportFailure";

const OWNER_KEY = "saveHistorySearchOwner";
const MAX_TEXTS = 500;

export class ObservableHistorySearchStore extends ObservableStore {
  /** What was searched in the dictionaries, newest first. */
  @observableRef accessor history: readonly string[] = [];
  private readonly stored = new StoredContent<string[]>("saveHistorySearch", {
    take: (stored) => this.setHistory([...this.history, ...(Array.isArray(stored) ? stored : [])]),
    give: () => [...this.history],
  });

  load(): Promise<void> {
    return this.stored.load();
  }

  add(text: string): void {
    this.setHistory([text, ...this.history]);
    this.stored.save();
  }

  /** The stored list waits for its learner to come back; anybody else starts with an empty one. */
  async welcome(userId: string): Promise<void> {
    // If the owner can't be read, the failure is reported and both list and owner stay as they
    // are. The `await` on `load` keeps its rejection inside this `try` too.
    try {
      if ((await KeyValueStorage.getString(OWNER_KEY)) === userId) return await this.load();
    } catch (failure) {
      return reportFailure(failure, `storage of ${OWNER_KEY}`);
    }
    this.stored.delete();
    // After an `await` the code no longer runs in the caller's MobX action, so the change needs
    // its own.
    runInAction(() => this.setHistory([]));
    KeyValueStorage.saveString(OWNER_KEY, userId);
  }

  /** For a learner whose account is gone. */
  clear(): void {
    this.stored.delete();
    this.setHistory([]);
    KeyValueStorage.delete(OWNER_KEY);
  }

  override reset(other: ObservableHistorySearchStore): void {
    this.history = other.history;
    this.stored.forget();
  }

  private setHistory(texts: readonly string[]): void {
    // A Set keeps the first of equal texts: adding "cat" to ["dog", "cat"] gives ["cat", "dog"].
    this.history = [...new Set(texts)].slice(0, MAX_TEXTS);
  }
}
