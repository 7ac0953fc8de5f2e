import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

interface StartScreen {
  /** Undefined: all word books. */
  selectedCategoryNames: { readonly [index: number]: string } | undefined;
}

/** Lets the learner choose the word book that the next game is played with, or all of them. */
export function chooseWordBook(
  {
    navigatorDelegate,
    observableScreen,
  }: Pick<OpenScreen<object, StartScreen>, "navigatorDelegate" | "observableScreen">,
  setCategories = (names: string[] | undefined) => {
    observableScreen.selectedCategoryNames = names && observable.array(names);
  },
): void {
  navigatorDelegate.showModal(ScreenName.CATEGORY_SELECTOR_SCREEN, {
    initialCategoryName: observableScreen.selectedCategoryNames?.[0] ?? "",
    onSelect: (name: string) => runInAction(() => setCategories(name ? [name] : undefined)),
  });
}
