/*
 * Checks how SyncProgress turns the stores into the state of the sync button, for a round that
 * works, one that fails and one that loses the network. Fake timers let the two seconds afterwards
 * pass at once.
 */
import { runInAction } from "mobx";
import { Observer } from "@/core/observer/Observer";
import { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { ObservableSyncStore } from "@/core/store/ObservableSyncStore";
import { ObservableMoreScreen } from "./ObservableMoreScreen";
import { SyncProgress } from "./SyncProgress";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["has worked", { currentState: "NOT_SYNCING", hasFailed: false }, true, "SYNC_COMPLETE"],
  ["has failed", { currentState: "NOT_SYNCING", hasFailed: true }, true, "SYNC"],
  ["has lost the network", { currentState: "SYNCING", hasFailed: false }, false, "SYNC"],
])("the sync button after a round that %s", (_, outcome, isConnected, shown) => {
  const stores = { syncStore: new ObservableSyncStore(), networkStore: new ObservableNetworkStore() };
  const screen = new ObservableMoreScreen();
  new SyncProgress({ observableScreen: screen, rootStore: stores, observer: new Observer() }).start();
  runInAction(() => {
    stores.syncStore.currentState = "SYNCING";
  });
  expect(screen.syncState).toBe("SYNCING");
  // One action, so that the progress sees the whole outcome together; set one by one, a failed
  // round could look finished before hasFailed is set.
  runInAction(() => {
    Object.assign(stores.syncStore, outcome);
    stores.networkStore.isConnected = isConnected;
  });
  expect(screen.syncState).toBe(shown);
  // After a success the button is back at SYNC by this time; the other two cases are there already
  // and have to stay.
  jest.advanceTimersByTime(2000);
  expect(screen.syncState).toBe("SYNC");
});
