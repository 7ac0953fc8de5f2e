/*
 * Builds a title bar that follows the selection mode of a list. All buttons are in the bar from
 * the start, and a single autorun writes the title and switches their visibility, so callers only
 * change the observables that it reads.
 */
import type { IObservableValue } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";

interface Options {
  /**
   * Is called inside the autorun, so a title that can change has to come from observables.
   */
  getTitle(): string;
  back(): void;
  buttons: ObservableTopBarButton[];
  isSelectionModeOn: IObservableValue<boolean>;
  getSelectedCount(): number;
  clearSelections(): void;
}

/** The bar of a list: while the learner selects, it counts, and offers nothing but to end that. */
export function createSelectionTopBar(observer: Observer, options: Options): ObservableTitleTopBar {
  const { buttons, isSelectionModeOn } = options;
  const back = createBackButton(options.back);
  const cancel = new ObservableTopBarButton({
    testID: "CANCEL_BTN",
    icon: "x",
    label: strings.Cancel,
    onPress: options.clearSelections,
  });
  const topBar = new ObservableTitleTopBar({ left: back, right: [...buttons, cancel] });
  observer.autorun(() => {
    const isSelecting = isSelectionModeOn.get();
    topBar.title = isSelecting
      ? formatString(strings.cardsSelected, options.getSelectedCount())
      : options.getTitle();
    cancel.inVisible = !isSelecting;
    // This sets `inVisible` of the caller's own buttons on each run, so a value that the caller
    // gives it does not last beyond the next change of mode.
    for (const button of [back, ...buttons]) button.inVisible = isSelecting;
  });
  return topBar;
}
