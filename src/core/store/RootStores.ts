/**
 * The long-lived stores by name. A room adds its own by declaration merging:
 * `declare module "@/core/store/RootStores" { interface RootStores { setStore: ObservableSetStore } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms fill it
export interface RootStores {}
