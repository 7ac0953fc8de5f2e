import { type ObservableMap, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { mergeList } from "@/core/utils/mergeList";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import { type DueAndNew, ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillTable } from "@/state/terms/skillTable";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { type BookFilter, BookListDelegate, type BookRecord } from "./BookListDelegate";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";

/**
 * Lists the word books of the current set. Those with active words also go to the category store, which all
 * screens share, and are counted: what is due and new for each skill.
 */
export class CategoryListDelegate extends BookListDelegate {
  constructor(
    screen: ScreenTools,
    state: ObservableCategoryListState,
    /** The word book whose counts the screen shows: it does not wait for those of the others. */
    private readonly getShownBook?: () => string | undefined,
  ) {
    super(screen, state, ActionType.MANAGE__FETCH_CATEGORY);
  }

  /** Every answer counts, whichever screen asked for it; call it once when the screen opens. */
  autoUpdateDueAndNewCounts(): void {
    for (const { lessonType, counts } of Object.values(skillTable))
      this.screen.eventBus.subscribe(
        on(
          ActionType[`MANAGE__FETCH_${lessonType}_DUE_AND_NEW_COUNTS_SUCCEEDED`],
          (answer: Readonly<Record<string, DueAndNew>>) =>
            runInAction(() => {
              for (const [categoryName, found] of Object.entries(answer))
                for (const list of [
                  this.state.categoryList,
                  this.screen.rootStore.categoryStore.categories,
                ]) {
                  const category = list?.get(categoryName);
                  if (category) category[counts] = found;
                }
            }),
        ),
      );
  }

  /** Where a count fails, the one known before stays. */
  async fetchDueAndNewCounts(categoryNames: readonly string[]): Promise<void> {
    const { currentSet } = this.screen.rootStore.setStore;
    if (!currentSet || categoryNames.length === 0) return;
    const intervals = getInitialIntervals(currentSet);
    const count = (names: readonly string[]) =>
      Promise.allSettled(
        Object.values(skillTable).map(({ lessonType }) =>
          this.screen.eventBus.request(ActionType[`MANAGE__FETCH_${lessonType}_DUE_AND_NEW_COUNTS`], {
            setId: currentSet.setId,
            initialInterval: intervals[lessonType],
            categoryNames: names,
          }),
        ),
      );
    const shown = this.getShownBook?.();
    if (shown !== undefined) await count([shown]);
    // Counts are known by name alone, and would be taken for those of the other language.
    if (currentSet.setId === this.screen.rootStore.setStore.currentSetId) await count(categoryNames);
  }

  /** Word books that an older version has made are found only after this. */
  protected override async beforeListing(setId: string): Promise<void> {
    if (this.screen.rootStore.categoryStore.isFormatted) return;
    const [userId = ""] = setId.split("_", 1);
    await this.screen.eventBus.request(ActionType.MANAGE__FORMAT_CATEGORY, { userId });
    this.screen.rootStore.categoryStore.isFormatted = true;
  }

  /** The counts known so far stay until newer ones arrive. */
  protected toModel(book: BookRecord): ObservableCategory {
    const known = this.screen.rootStore.categoryStore.categories?.get(book.categoryName);
    return new ObservableCategory(book, known);
  }

  protected override onListed(books: ObservableCategory[], { setId, vocabularyStatus }: BookFilter): void {
    if (vocabularyStatus !== VocabularyStatus.ACTIVE || setId !== this.screen.rootStore.setStore.currentSetId)
      return;
    const names = books.map(({ categoryName }) => categoryName);
    const stored = mergeList(
      this.screen.rootStore.categoryStore.categories,
      books.map((book) => [book.categoryName, book]),
    );
    if (this.state.noMore) this.forgetOthers(stored);
    this.screen.rootStore.categoryStore.categories = stored;
    void this.fetchDueAndNewCounts(names);
  }

  private forgetOthers(stored: ObservableMap<string, ObservableCategory>): void {
    for (const name of [...stored.keys()]) if (!this.state.categoryList?.has(name)) stored.delete(name);
  }
}
