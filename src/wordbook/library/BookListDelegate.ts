import { runInAction } from "mobx";
import type { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { CategorySortType } from "@/core/enums/CategorySortType";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { mergeList } from "@/core/utils/mergeList";
import type { Category } from "@/database/models/CategoryModel";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";

export type BookRecord = Category & { id?: string };

export interface ListOptions {
  /** Every page, as soon as it is listed. */
  onPage?(books: readonly ObservableCategory[]): void;
  onFailed?(): void;
}

interface Listing extends ListOptions {
  request: {
    filterCondition: { setId: string; vocabularyStatus: VocabularyStatus };
    sortType: CategorySortType;
  };
  offset: number;
}

interface PageAnswer {
  categoryList: BookRecord[];
  noMore: boolean;
  totalCategory?: number;
  totalWord?: number;
}

interface PageActions {
  fetch: ActionType;
  succeeded: ActionType;
  failed: ActionType;
}

/** Lists books page by page into the state of a screen. A new listing takes the place of the one before. */
export abstract class BookListDelegate {
  private listing: Listing | undefined;

  constructor(
    protected readonly eventBus: EventBus,
    protected readonly setStore: ObservableSetStore,
    protected readonly state: ObservableCategoryListState,
    private readonly actions: PageActions,
  ) {}

  /** What is shown stays until the first page has arrived. */
  prepareAndFetch(
    vocabularyStatus: VocabularyStatus,
    sortType: CategorySortType,
    options: ListOptions = {},
  ): void {
    const setId = this.setStore.currentSetId;
    if (setId === undefined) return;
    this.listing = {
      ...options,
      request: { filterCondition: { setId, vocabularyStatus }, sortType },
      offset: 0,
    };
    this.fetchPage(this.listing);
  }

  /** The next page, when there is one and none is on its way. */
  fetch(): void {
    const { noMore, fetchState } = this.state;
    if (this.listing && !noMore && fetchState.get() === ActivityState.INACTIVE) this.fetchPage(this.listing);
  }

  refresh(vocabularyStatus: VocabularyStatus, sortType: CategorySortType, options?: ListOptions): void {
    runInAction(() => this.state.isRefreshing.set(true));
    this.prepareAndFetch(vocabularyStatus, sortType, options);
  }

  /** For another choice of books, which must not appear among those shown. */
  clearFetch(): void {
    this.listing = undefined;
    runInAction(() => {
      this.state.categoryList = null;
      this.state.noMore = false;
      this.state.fetchState.set(ActivityState.INACTIVE);
    });
  }

  protected abstract getKey(book: BookRecord): string;

  protected abstract toModel(book: BookRecord): ObservableCategory;

  /** Called within the step in which the page is listed. */
  protected onListed(
    _books: ObservableCategory[],
    _request: Listing["request"],
    _isComplete: boolean,
  ): void {}

  private fetchPage(listing: Listing): void {
    const { request, offset } = listing;
    const { fetch, succeeded, failed } = this.actions;
    runInAction(() => this.state.fetchState.set(ActivityState.ACTIVE));
    this.eventBus.pubsub(
      createAction(fetch, { list: request, offset }),
      group(
        once(succeeded, (page: PageAnswer) => {
          if (listing === this.listing) this.takePage(listing, page);
        }),
        once(failed, () => {
          if (listing !== this.listing) return;
          this.end(ActivityState.ERROR);
          listing.onFailed?.();
        }),
      ),
    );
  }

  private takePage(listing: Listing, page: PageAnswer): void {
    const { state } = this;
    const books = page.categoryList.map((book) => [this.getKey(book), this.toModel(book)] as const);
    const models = books.map(([, model]) => model);
    runInAction(() => {
      state.categoryList = mergeList(listing.offset === 0 ? null : state.categoryList, books);
      state.totalCategory = page.totalCategory ?? 0;
      state.totalWord = page.totalWord ?? 0;
      listing.offset += books.length;
      state.noMore = page.noMore || listing.offset >= state.totalCategory;
      this.end(ActivityState.INACTIVE);
      this.onListed(models, listing.request, state.noMore);
    });
    listing.onPage?.(models);
  }

  private end(fetchState: ActivityState): void {
    runInAction(() => {
      this.state.fetchState.set(fetchState);
      this.state.isRefreshing.set(false);
    });
  }
}
