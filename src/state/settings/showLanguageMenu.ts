/*
 * Opens a menu of the languages in the table and reports the code that was picked. It keeps no
 * state: the caller passes the current choice in and stores the new one in `onChosen`.
 */
import { languageTable } from "@/core/config/languageTable";
import { defineStrings } from "@/core/strings/defineStrings";
import { getOwnName } from "@/core/strings/nameLanguage";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

export const languageStrings = defineStrings({
  en: { askOwn: "Which language do you speak?" },
  vi: { askOwn: "Bạn nói tiếng gì?" },
  zh: { askOwn: "你的母语是什么？" },
});

/** Lets the learner choose among all languages, each under its own name unless `getName` has a better one. */
export function showLanguageMenu(
  navigatorDelegate: Pick<NavigatorDelegate, "showSelectionMenu" | "dismissLightBox">,
  title: string,
  selected: string | undefined,
  onChosen: (code: string) => void,
  getName = getOwnName,
): void {
  const items = languageTable.map(({ code }) => {
    // The choice is handed over as the callback of the closing, not called beside it, so
    // `onChosen` may itself navigate.
    const onPress = () => navigatorDelegate.dismissLightBox(() => onChosen(code));
    // The code is the item's key, which `selectedIds` must match.
    return [code, { testID: `LANGUAGE_${code}`, text: getName(code), onPress }] as const;
  });
  navigatorDelegate.showSelectionMenu({
    title,
    items: new Map(items),
    selectedIds: selected ? [selected] : [],
  });
}
