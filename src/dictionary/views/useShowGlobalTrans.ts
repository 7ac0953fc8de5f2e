import { createContext, useContext } from "react";
import type { LookupRequest } from "@/core/store/ObservablePopupLookupStore";
import { type ShowGlobalTrans, showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";

/** A screen that is a dictionary itself gives its search here, so that no second dictionary opens over it. */
export const ShowFullTransContext = createContext<LookupRequest["showFullTrans"]>(undefined);

/** The two languages of a translation: whoever reads it wants its words explained in the same. */
export const LookupLanguagesContext = createContext<readonly [from: string, to: string] | undefined>(
  undefined,
);

/** Opens the look-up card for a word of this screen. */
export function useShowGlobalTrans(): ShowGlobalTrans {
  const showFullTrans = useContext(ShowFullTransContext);
  const languages = useContext(LookupLanguagesContext);
  return (args) => {
    const [from] = languages ?? [];
    const languageCode = args.languageCode ?? from;
    const explainedIn = languages?.find((code) => code !== languageCode);
    showGlobalTrans({ explainedIn, ...args, languageCode, showFullTrans });
  };
}
