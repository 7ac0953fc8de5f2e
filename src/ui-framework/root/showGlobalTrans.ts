import { runInAction } from "mobx";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import type { LookupRequest } from "@/core/stores/ObservablePopupLookupStore";

export type ShowGlobalTrans = (args: LookupRequest) => void;

/** Asks for the pop-up look-up, which the Course tab shows for the whole app. */
export const showGlobalTrans: ShowGlobalTrans = (args) => {
  const { popupLookupStore } = ServiceRegistry.services.rootStore;
  runInAction(() => {
    popupLookupStore.argsRaw.set(args);
    popupLookupStore.handleProcessTransText.set(true);
  });
};
