import { createContext, useContext } from "react";
import type { LookupRequest } from "@/core/stores/ObservablePopupLookupStore";
import { type ShowGlobalTrans, showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";

/** A screen that is a dictionary itself gives its search here, so that no second dictionary opens over it. */
export const ShowFullTransContext = createContext<LookupRequest["showFullTrans"]>(undefined);

/** Opens the look-up card for a word of this screen. */
export function useShowGlobalTrans(): ShowGlobalTrans {
  const showFullTrans = useContext(ShowFullTransContext);
  return (args) => showGlobalTrans({ ...args, showFullTrans });
}
