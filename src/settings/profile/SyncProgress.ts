import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const COMPLETE_TIME = 2000;

/** Lets the sync button say for a moment that it is done. */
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
      const isSyncing = networkStore.isConnected !== false && syncStore.currentState === "SYNCING";
      runInAction(() => this.show(isSyncing));
    });
  }

  stop(): void {
    clearTimeout(this.timer);
  }

  private show(isSyncing: boolean): void {
    if (isSyncing) {
      clearTimeout(this.timer);
      this.observableScreen.syncState = "SYNCING";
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
