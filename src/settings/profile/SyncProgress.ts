import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const COMPLETE_TIME = 2000;

/** Lets the sync button say for a moment that it is done, after a round that has worked. */
export class SyncProgress {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly observableScreen: ObservableMoreScreen,
    private readonly rootStore: Pick<RootStores, "syncStore" | "networkStore">,
  ) {}

  start(observer: Observer): void {
    observer.autorun(() => {
      const { syncStore, networkStore } = this.rootStore;
      // Without a network nothing moves on, whatever the tasks that wait for it say.
      const isOnline = networkStore.isConnected !== false;
      const isSyncing = isOnline && syncStore.currentState === "SYNCING";
      const hasWorked = isOnline && !syncStore.hasFailed;
      runInAction(() => this.show(isSyncing, hasWorked));
    });
  }

  stop(): void {
    clearTimeout(this.timer);
  }

  private show(isSyncing: boolean, hasWorked: boolean): void {
    if (isSyncing || !hasWorked) {
      clearTimeout(this.timer);
      this.observableScreen.syncState = isSyncing ? "SYNCING" : "SYNC";
    } else if (this.observableScreen.syncState === "SYNCING") {
      this.observableScreen.syncState = "SYNC_COMPLETE";
      this.timer = setTimeout(() => {
        runInAction(() => {
          this.observableScreen.syncState = "SYNC";
        });
      }, COMPLETE_TIME);
    }
  }
}
