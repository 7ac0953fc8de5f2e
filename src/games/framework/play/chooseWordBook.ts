import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

interface StartScreen {
  /** Undefined: all word books. */
  selectedCategoryNames: { readonly [index: number]: string } | undefined;
}

/** Lets the learner choose the word book that the next game is played with, or all of them. */
export function chooseWordBook(
  navigatorDelegate: NavigatorDelegate,
  screen: StartScreen,
  setCategories = (names: string[] | undefined) => {
    screen.selectedCategoryNames = names && observable.array(names);
  },
): void {
  navigatorDelegate.showModal(ScreenName.CATEGORY_SELECTOR_SCREEN, {
    initialCategoryName: screen.selectedCategoryNames?.[0] ?? "",
    onSelect: (name: string) => runInAction(() => setCategories(name ? [name] : undefined)),
  });
}
