/*
 * Keeps the accounts that signed in on this device as a list, which is written back after each
 * `add` and `remove`. The list is observed by reference only, so every change assigns a new array;
 * mutating it in place would notify nobody.
 */
import { observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { StoredContent } from "@/core/store/StoredContent";
import type { ObservableUser } from "../user/ObservableUser";

/** An account that was signed in on this device. Times are ISO 8601 texts. */
export interface LoginRecord {
  userId: string;
  email: string;
  userName: string;
  displayName: string;
  photoURL: string;
  /** How the account signs in. */
  provider?: string | null;
  updatedAt: string;
  createdAt: string;
}

const MAX_ACCOUNTS = 100;

export class ObservableHistoryLoginStore extends ObservableStore {
  /** The last one to sign in first. */
  @observableRef accessor histories: readonly LoginRecord[] = [];
  private readonly stored = new StoredContent<LoginRecord[]>("saveHistoryLogin11", {
    take: (stored) => {
      // Records that were added before the stored ones arrive win over stored ones with the same
      // id.
      const added = new Set(this.histories.map(({ userId }) => userId));
      const earlier = Array.isArray(stored) ? stored.filter(({ userId }) => !added.has(userId)) : [];
      // ISO texts from `toISOString` sort as text in the order of time, so the later sign-in comes
      // first.
      this.histories = [...this.histories, ...earlier].sort((a, b) => (a.updatedAt < b.updatedAt ? 1 : -1));
    },
    give: () => [...this.histories],
  });

  load(): Promise<void> {
    return this.stored.load();
  }

  add({ userId, email, username, displayName, photoURL, provider }: ObservableUser): void {
    const now = new Date().toISOString();
    const known = this.histories.find((record) => record.userId === userId);
    // A returning account keeps the time of its first record, while `updatedAt` moves on.
    const createdAt = known?.createdAt ?? now;
    const record = {
      userId,
      email,
      userName: username,
      displayName,
      photoURL,
      provider,
      updatedAt: now,
      createdAt,
    };
    // For a new account `known` is undefined and nothing is filtered out. With 100 records already
    // there, the last one then falls off.
    const others = this.histories.filter((other) => other !== known);
    this.histories = [record, ...others].slice(0, MAX_ACCOUNTS);
    this.stored.save();
  }

  remove(userId: string): void {
    this.histories = this.histories.filter((record) => record.userId !== userId);
    this.stored.save();
  }

  /** It is there for those who are signed out. */
  override reset(): void {}
}
