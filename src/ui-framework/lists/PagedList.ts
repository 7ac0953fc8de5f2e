import { action, computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { mergeList } from "@/core/utils/mergeList";

/** Which page is wanted, in each of the ways that sources count. */
export interface PagePosition<Cursor> {
  /** From 0. */
  index: number;
  /** How many items stand before it. Those that have left the list meanwhile do not count. */
  listed: number;
  /** What the page before it gave. */
  cursor?: Cursor;
}

export interface Page<Item, Cursor = never> {
  items: readonly Item[];
  noMore: boolean;
  /** Where the next page begins. */
  cursor?: Cursor;
  /** Of all pages, where the source knows it. */
  totalCount?: number;
  /** Takes what else came with the page: in the step in which it is listed, and never when it comes too late. */
  onListed?(): void;
}

export type FetchPage<Item, Cursor> = (position: PagePosition<Cursor>) => Promise<Page<Item, Cursor>>;

/** One pass through a source, from its first page on. */
interface Listing<Item, Cursor> {
  fetchPage(position: PagePosition<Cursor>): Promise<Page<Item, Cursor>>;
  onFailed?(): void;
  index: number;
  cursor?: Cursor;
}

/**
 * A list that grows page by page. One page is on its way at a time, and answers to an earlier listing are dropped.
 * Its promises never fail: `fetchState` tells the outcome.
 */
export class PagedList<Item> {
  /** In the order of the list. Null until the first page is there. */
  @observableRef accessor byKey: ObservableMap<string, Item> | null = null;
  @observable accessor noMore = false;
  /** Of all items, not only those listed so far. */
  @observable accessor totalCount = 0;
  @observable accessor fetchState = ActivityState.INACTIVE;
  /** The learner has pulled the list, and waits for it. */
  @observable accessor isRefreshing = false;
  /** What is shown, if anything, is from before: the first page of the listing has not come. */
  @observable accessor isOutdated = false;
  private listing: Listing<Item, unknown> | undefined;

  constructor(readonly getKey: (item: Item) => string) {}

  /** Null until the first page is there. */
  @computed get items(): readonly Item[] | null {
    return this.byKey && [...this.byKey.values()];
  }

  /** Lists another source. What is shown stays until its first page has arrived; `clear` first where it must not. */
  @action start<Cursor = never>(fetchPage: FetchPage<Item, Cursor>, onFailed?: () => void): Promise<void> {
    const listing: Listing<Item, Cursor> = { fetchPage, onFailed, index: 0 };
    this.listing = listing;
    this.isOutdated = true;
    return this.load(listing);
  }

  /** The same source, from its first page. */
  readonly reload = async (): Promise<void> => {
    if (this.listing) await this.start(this.listing.fetchPage, this.listing.onFailed);
  };

  /** For a pull: `isRefreshing` holds for as long as the page that `reload` asks for is on its way. */
  @action refresh(reload: () => void = this.reload): void {
    reload();
    this.isRefreshing = this.fetchState === ActivityState.ACTIVE;
  }

  /** The next page, when there is one and none is on its way. After a failure the learner decides, with `retry`. */
  readonly fetchMore = async (): Promise<void> => {
    if (this.listing && !this.noMore && this.fetchState === ActivityState.INACTIVE)
      await this.load(this.listing);
  };

  /** Asks again for the page that did not come. A first page that takes too long is given up for a new request. */
  readonly retry = async (): Promise<void> => {
    if (this.isOutdated) await this.reload();
    else if (this.listing && this.fetchState === ActivityState.ERROR) await this.load(this.listing);
  };

  /** Shows items that are at hand, in place of fetched ones. */
  @action show(items: readonly Item[]): void {
    this.clear();
    this.add(null, { items, noMore: true });
  }

  /** Items that should have been at hand are not. Its owner knows how to try again. */
  @action fail(): void {
    this.clear();
    this.setFetchState(ActivityState.ERROR);
  }

  @action clear(): void {
    this.listing = undefined;
    this.byKey = null;
    this.noMore = false;
    this.totalCount = 0;
    this.isOutdated = false;
    this.setFetchState(ActivityState.INACTIVE);
  }

  private async load(listing: Listing<Item, unknown>): Promise<void> {
    const { index, cursor } = listing;
    this.setFetchState(ActivityState.ACTIVE);
    let page: Page<Item, unknown>;
    try {
      page = await listing.fetchPage({ index, cursor, listed: index === 0 ? 0 : (this.byKey?.size ?? 0) });
    } catch {
      if (listing !== this.listing) return;
      this.setFetchState(ActivityState.ERROR);
      listing.onFailed?.();
      return;
    }
    if (listing === this.listing) this.take(listing, page);
  }

  @action private take(listing: Listing<Item, unknown>, page: Page<Item, unknown>): void {
    this.add(listing.index === 0 ? null : this.byKey, page);
    listing.index += 1;
    listing.cursor = page.cursor;
    this.isOutdated = false;
    this.setFetchState(ActivityState.INACTIVE);
    page.onListed?.();
  }

  private add(before: ObservableMap<string, Item> | null, page: Page<Item, unknown>): void {
    this.byKey = mergeList(
      before,
      page.items.map((item) => [this.getKey(item), item]),
    );
    this.totalCount = page.totalCount ?? this.byKey.size;
    this.noMore = page.noMore;
  }

  @action private setFetchState(fetchState: ActivityState): void {
    this.fetchState = fetchState;
    if (fetchState !== ActivityState.ACTIVE) this.isRefreshing = false;
  }
}
