import { computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";

/** A list of word books or clip books, as one screen shows it. */
export class ObservableCategoryListState {
  /** Word books by name, clip books by id: two of these may have the same name. Null until the first page is there. */
  @observableRef accessor categoryList: ObservableMap<string, ObservableCategory> | null = null;
  @observable accessor noMore = false;
  /** Of all books, not only those listed so far. */
  @observable accessor totalCategory = 0;
  @observable accessor totalWord = 0;
  readonly fetchState = observable.box(ActivityState.INACTIVE);
  readonly isRefreshing = observable.box(false);
  readonly isSelectionModeOn = observable.box(false);
  readonly shouldShowRefreshNotice = observable.box(false);
  readonly shouldShowSyncingNotice;

  constructor(isSyncing = false) {
    this.shouldShowSyncingNotice = observable.box(isSyncing);
  }

  @computed get selectedCategoryNames(): string[] {
    return [...(this.categoryList?.values() ?? [])]
      .filter(({ isSelected }) => isSelected.get())
      .map(({ categoryName }) => categoryName);
  }

  get numOfCategoriesSelected(): number {
    return this.selectedCategoryNames.length;
  }
}
