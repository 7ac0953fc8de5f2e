import { config } from "@/core/config/config";
import { ObservableStore } from "@/core/store/ObservableStore";
import type { ObservableUserStore } from "../user/ObservableUserStore";

/** What the lists of words show of each. */
export class ObservableWordStoreStore extends ObservableStore {
  constructor(private readonly userStore: ObservableUserStore) {
    super();
  }

  get wordStoreSettings() {
    return this.userStore.currentUser?.wordStoreSettings ?? config.user.wordStoreSettings;
  }

  /** It follows the user store. */
  override reset(): void {}
}
