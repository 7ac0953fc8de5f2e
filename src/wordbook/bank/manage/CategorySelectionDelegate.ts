/*
 * Keeps the selection in the list state itself: a flag on each category and one flag for the mode.
 * The views read the same observables, so this class holds no copy. The MobX actions batch the
 * writes.
 */
import { action } from "mobx";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";

/** Marks word books of a list for what is to be done to several. */
export class CategorySelectionDelegate {
  constructor(private readonly state: ObservableCategoryListState) {}

  readonly toggleSelection = action((categoryName: string): void => {
    const { categoryList, isSelectionModeOn } = this.state;
    const isSelected = categoryList?.get(categoryName)?.isSelected;
    // For an unknown name nothing is flipped.
    isSelected?.set(!isSelected.get());
    // Unselecting the last book leaves the mode on; only clearSelections ends it.
    if (categoryList) isSelectionModeOn.set(true);
  });

  readonly selectAll = action((): void => this.mark(true));

  readonly clearSelections = action((): void => {
    this.state.isSelectionModeOn.set(false);
    this.mark(false);
  });

  /**
   * Reaches just the categories in the list at the time of the call.
   */
  private mark(isSelected: boolean): void {
    for (const category of this.state.categoryList?.values() ?? []) category.isSelected.set(isSelected);
  }
}
