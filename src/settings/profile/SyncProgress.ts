import { runInAction } from "mobx";
import type { RootStores } from "@/core/store/RootStores";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const COMPLETE_TIME = 2000;

/** Lets the sync button say for a moment that it is done, after a round that has worked. */
export class SyncProgress {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly screen: Pick<
      OpenScreen<object, ObservableMoreScreen>,
      "observableScreen" | "observer"
    > & {
      rootStore: Pick<RootStores, "syncStore" | "networkStore">;
    },
  ) {}

  start(): void {
    this.screen.observer.autorun(() => {
      const { syncStore, networkStore } = this.screen.rootStore;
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
    const { observableScreen } = this.screen;
    if (isSyncing || !hasWorked) {
      clearTimeout(this.timer);
      observableScreen.syncState = isSyncing ? "SYNCING" : "SYNC";
    } else if (observableScreen.syncState === "SYNCING") {
      observableScreen.syncState = "SYNC_COMPLETE";
      this.timer = setTimeout(() => {
        runInAction(() => {
          observableScreen.syncState = "SYNC";
        });
      }, COMPLETE_TIME);
    }
  }
}
