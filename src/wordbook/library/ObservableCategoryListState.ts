import { action, observable } from "mobx";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { PagedList } from "@/ui-framework/lists/PagedList";

/** A list of word books or clip books, as one screen shows it. */
export class ObservableCategoryListState extends PagedList<ObservableCategory> {
  /** In all books, not only those listed so far. */
  @observable accessor totalWord = 0;
  readonly isSelectionModeOn = observable.box(false);
  /** By key. A book stays selected while its page is read anew. */
  readonly selection = observable.map<string, ObservableCategory>({}, { deep: false });
  readonly shouldShowRefreshNotice = observable.box(false);

  /** Word books are known by name, clip books by id: two of these may have the same name. */
  constructor(isClipBank = false) {
    super(({ id, categoryName }) => (isClipBank && id) || categoryName);
  }

  get categoryList() {
    return this.byKey;
  }

  get totalCategory(): number {
    return this.totalCount;
  }

  get selectedCategories(): ObservableCategory[] {
    return [...this.selection.values()];
  }

  get numOfCategoriesSelected(): number {
    return this.selection.size;
  }

  /** Once all pages are there, whatever else was selected has gone. */
  @action forgetGone(): void {
    if (!this.noMore) return;
    for (const key of [...this.selection.keys()]) if (!this.byKey?.has(key)) this.selection.delete(key);
  }
}
