/*
 * Lists the core stores, each with the function that builds it and, where actions change it, the
 * one that builds its reducer. `ObservableRootStore` creates the stores from such a table and
 * resets them by name, and `RootStoreReducer` collects the reducers in the same order. The last
 * two entries have no reducer, so no action reaches those stores through the table; other code
 * sets their fields directly.
 */
import { AdStoreReducer } from "./AdStoreReducer";
import { EventStoreReducer } from "./EventStoreReducer";
import { GlobalVarStoreReducer } from "./GlobalVarStoreReducer";
import { NetworkStoreReducer } from "./NetworkStoreReducer";
import { NotificationStoreReducer } from "./NotificationStoreReducer";
import { ObservableAdStore } from "./ObservableAdStore";
import { ObservableEventStore } from "./ObservableEventStore";
import { ObservableGlobalVarStore } from "./ObservableGlobalVarStore";
import { ObservableNetworkStore } from "./ObservableNetworkStore";
import { ObservableNotificationStore } from "./ObservableNotificationStore";
import { ObservablePopupLookupStore } from "./ObservablePopupLookupStore";
import { ObservablePopupStore } from "./ObservablePopupStore";
import { ObservableRemoteConfigStore } from "./ObservableRemoteConfigStore";
import { ObservableSettingLocalStore } from "./ObservableSettingLocalStore";
import { ObservableSyncStore } from "./ObservableSyncStore";
import { ObservableThemeStore } from "./ObservableThemeStore";
import { RemoteConfigStoreReducer } from "./RemoteConfigStoreReducer";
import { SettingLocalStoreReducer } from "./SettingLocalStoreReducer";
import { defineStore, type StoreDefinition } from "./StoreDefinition";
import { SyncStoreReducer } from "./SyncStoreReducer";
import { ThemeStoreReducer } from "./ThemeStoreReducer";

/**
 * Adds the names to the type that `defineStore` checks against. The check goes one way: a name in
 * the table must be declared here, but a name declared here without an entry compiles and is
 * undefined at run time.
 */
declare module "../store/RootStores" {
  interface RootStores {
    networkStore: ObservableNetworkStore;
    syncStore: ObservableSyncStore;
    remoteConfigStore: ObservableRemoteConfigStore;
    adStore: ObservableAdStore;
    notificationStore: ObservableNotificationStore;
    themeStore: ObservableThemeStore;
    eventStore: ObservableEventStore;
    globalVarStore: ObservableGlobalVarStore;
    settingLocalStore: ObservableSettingLocalStore;
    popupLookupStore: ObservablePopupLookupStore;
    popupStore: ObservablePopupStore;
  }
}

/** The stores that know nothing of learners and their words. */
export const coreStores: readonly StoreDefinition[] = [
  defineStore("networkStore", {
    create: () => new ObservableNetworkStore(),
    createReducer: ({ networkStore }) => new NetworkStoreReducer(networkStore),
  }),
  defineStore("syncStore", {
    // A fresh store is idle and has no failure, so a reset to it clears the flags of an earlier
    // round.
    create: () => new ObservableSyncStore(),
    createReducer: ({ syncStore }) => new SyncStoreReducer(syncStore),
  }),
  defineStore("remoteConfigStore", {
    create: () => new ObservableRemoteConfigStore(),
    createReducer: ({ remoteConfigStore }) => new RemoteConfigStoreReducer(remoteConfigStore),
  }),
  defineStore("adStore", {
    create: () => new ObservableAdStore(),
    createReducer: ({ adStore }) => new AdStoreReducer(adStore),
  }),
  defineStore("notificationStore", {
    create: () => new ObservableNotificationStore(),
    createReducer: ({ notificationStore }) => new NotificationStoreReducer(notificationStore),
  }),
  defineStore("themeStore", {
    // The device's theme is read while the store is being built; later changes come through the
    // reducer.
    create: () => new ObservableThemeStore(),
    createReducer: ({ themeStore }) => new ThemeStoreReducer(themeStore),
  }),
  defineStore("eventStore", {
    // Starts with an empty list, so a reset to a fresh store drops the errors gathered so far.
    create: () => new ObservableEventStore(),
    createReducer: ({ eventStore }) => new EventStoreReducer(eventStore),
  }),
  defineStore("settingLocalStore", {
    // Building it reads nothing from storage. The settings stay empty until
    // `APP__INITIALIZE_SUCCEEDED`, or an earlier save, starts the load.
    create: () => new ObservableSettingLocalStore(),
    createReducer: ({ settingLocalStore }) => new SettingLocalStoreReducer(settingLocalStore),
  }),
  defineStore("globalVarStore", {
    // A reset takes over only `data` and `deletedCardsMode` from a fresh store; `dataStorage` and
    // the rating stay with the device.
    create: () => new ObservableGlobalVarStore(),
    createReducer: ({ globalVarStore }) => new GlobalVarStoreReducer(globalVarStore),
  }),
  defineStore("popupLookupStore", { create: () => new ObservablePopupLookupStore() }),
  defineStore("popupStore", { create: () => new ObservablePopupStore() }),
];
