import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Category } from "@/database/models/CategoryModel";

/** The word books to choose from, and the one that is chosen. */
export class ObservableCategoryFormState {
  @observable accessor searchInput = "";
  @observable accessor categoryName: string;
  @observable accessor categoryImage = "";
  /** All word books of the set. Null until they are there. */
  @observableRef accessor categories: readonly Category[] | null = null;
  readonly fetchSuggestionsState = observable.box(ActivityState.INACTIVE);

  constructor(categoryName = "") {
    this.categoryName = categoryName;
  }

  @computed get suggestions(): readonly Category[] {
    const typed = this.searchInput.trim().toLowerCase();
    return (this.categories ?? []).filter(({ categoryName }) => categoryName.toLowerCase().includes(typed));
  }
}
