/*
 * Checks which sentence showGlobalTrans puts into the look-up store for a word, with and without
 * its place in the text.
 */
import { ObservablePopupLookupStore } from "@/core/store/ObservablePopupLookupStore";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { showGlobalTrans } from "./showGlobalTrans";

test("a word is looked up, and saved, with its own sentence of a longer text", () => {
  const popupLookupStore = new ObservablePopupLookupStore();
  // showGlobalTrans reads this one store, so the registry needs no other.
  ServiceRegistry.registerAll({
    rootStore: { popupLookupStore },
  } as unknown as typeof ServiceRegistry.services);
  const context = "Dr. Ray sings. We sing too!\nNobody sings now.";
  const getContext = (content: string, index?: number) => {
    showGlobalTrans({ content, context, index, x: 0, y: 0, charHeight: 20 });
    return popupLookupStore.argsRaw.get()?.context;
  };
  // Without an index the first "sings" counts, at 8. The dot after "Dr" must not end the sentence.
  expect(getContext("sings")).toBe("Dr. Ray sings.");
  // The last "sings" is at 35, behind the line break, which parts sentences too.
  expect(getContext("sings", context.lastIndexOf("sings"))).toBe("Nobody sings now.");
  // A word that is not found keeps the whole text.
  expect(getContext("dance")).toBe(context);
});
