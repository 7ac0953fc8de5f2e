import { action, computed, observable } from "mobx";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { PagedList } from "@/ui-framework/lists/PagedList";

/** A list of word books or clip books, as one screen shows it. */
export class ObservableCategoryListState extends PagedList<ObservableCategory> {
  /** In all books, not only those listed so far. */
  @observable accessor totalWord = 0;
  readonly isSelectionModeOn = observable.box(false);
  readonly shouldShowRefreshNotice = observable.box(false);

  /** Word books are known by name, clip books by id: two of these may have the same name. */
  constructor(isClipbank = false) {
    super(({ id, categoryName }) => (isClipbank && id) || categoryName);
  }

  get categoryList() {
    return this.byKey;
  }

  get totalCategory(): number {
    return this.totalCount;
  }

  @computed get selectedCategories(): ObservableCategory[] {
    return (this.items ?? []).filter(({ isSelected }) => isSelected.get());
  }

  get numOfCategoriesSelected(): number {
    return this.selectedCategories.length;
  }

  /** Books that the learner has selected stay so when they are read anew. */
  @action keepSelection(books: readonly ObservableCategory[]): void {
    for (const book of books)
      book.isSelected.set(this.byKey?.get(this.getKey(book))?.isSelected.get() ?? false);
  }
}
