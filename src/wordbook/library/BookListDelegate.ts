import type { ActionType } from "@/core/actions/ActionType";
import type { CategorySortType } from "@/core/enums/CategorySortType";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Category } from "@/database/models/CategoryModel";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";

export type BookRecord = Category & { id?: string };

export interface BookFilter {
  setId: string;
  vocabularyStatus: VocabularyStatus;
}

interface ListOptions {
  /** The books of a page, where the usual number does not do. */
  limit?: number;
  /** Every page, as soon as it is listed. */
  onPage?(books: readonly ObservableCategory[]): void;
}

/** Lists books into the state of a screen. */
export abstract class BookListDelegate {
  constructor(
    protected readonly screen: ScreenTools,
    protected readonly state: ObservableCategoryListState,
    private readonly request: ActionType.MANAGE__FETCH_CATEGORY | ActionType.MANAGE__FETCH_CLIP_BOOK,
  ) {}

  /** Ends when the first page has arrived or failed. Until then, what is shown stays. */
  async prepareAndFetch(
    vocabularyStatus: VocabularyStatus,
    sortType: CategorySortType,
    { limit, onPage }: ListOptions = {},
  ): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    const setId = rootStore.setStore.currentSetId;
    if (setId === undefined) return;
    const list = { filterCondition: { setId, vocabularyStatus }, sortType };
    await this.state.start<number>(async ({ cursor: offset = 0 }) => {
      await this.beforeListing(setId);
      const page = await eventBus.request(this.request, { list, offset, limit });
      const { totalCategory = 0, totalWord = 0 } = page;
      const books = page.categoryList.map((book) => this.toModel(book));
      const cursor = offset + books.length;
      return {
        items: books,
        cursor,
        noMore: page.noMore || cursor >= totalCategory,
        totalCount: totalCategory,
        onListed: () => {
          this.state.totalWord = totalWord;
          this.state.forgetGone();
          this.onListed(books, list.filterCondition);
          onPage?.(books);
        },
      };
    });
  }

  protected async beforeListing(_setId: string): Promise<void> {}

  protected abstract toModel(book: BookRecord): ObservableCategory;

  /** Called within the step in which the page is listed. */
  protected onListed(_books: ObservableCategory[], _filter: BookFilter): void {}
}
