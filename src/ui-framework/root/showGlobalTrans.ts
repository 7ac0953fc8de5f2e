import { runInAction } from "mobx";
import type { LookupRequest } from "@/core/store/ObservablePopupLookupStore";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { readContext } from "@/core/text/getContext";

export type ShowGlobalTrans = (args: LookupRequest) => void;

/** Asks for the pop-up look-up, which the Course tab shows for the whole app. */
export const showGlobalTrans: ShowGlobalTrans = (args) => {
  const { popupLookupStore } = ServiceRegistry.services.rootStore;
  runInAction(() => {
    popupLookupStore.argsRaw.set({ ...args, ...findContext(args) });
    popupLookupStore.handleProcessTransText.set(true);
  });
};

/** The sentence is saved with the word, not all of the text. */
function findContext({ content, context: text = "", index = text.indexOf(content) }: LookupRequest) {
  if (index < 0) return { context: text, index: undefined };
  const { context, start } = readContext(text, { start: index, end: index + content.length });
  return { context, index: start };
}
