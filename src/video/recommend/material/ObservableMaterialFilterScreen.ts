/*
 * Holds the topics on offer and the chosen ids of an open filter, and tells whether everything is
 * chosen.
 */
import { computed, observable } from "mobx";
import { levels } from "@/core/tables/levels";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { catsSortByAlphaName } from "../../browsing/categories/catsSortByAlphaName";
import type { MaterialFilterParams } from "./MaterialFilterParams";

export class ObservableMaterialFilterScreen extends ObservableScreen {
  readonly categories;
  readonly selectedCategories;
  readonly selectedLevels;

  constructor(params: MaterialFilterParams) {
    super();
    this.categories = catsSortByAlphaName(params.categories);
    // Copies the ids into a new set, so taps leave the opener's array alone.
    this.selectedCategories = observable.set(params.selectedCategories);
    this.selectedLevels = observable.set(params.selectedLevels);
  }

  /**
   * Ids that are chosen but not listed have no effect, and an empty list of categories passes.
   */
  @computed get isSelectAll(): boolean {
    return (
      this.categories.every(({ id }) => this.selectedCategories.has(id)) &&
      levels.every(({ id }) => this.selectedLevels.has(id))
    );
  }
}
