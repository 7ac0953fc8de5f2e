import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { RootStores } from "@/core/store/RootStores";
import { type DueAndNew, ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillTable } from "@/state/terms/skillTable";
import { getActiveBook } from "@/state/user/activeBook";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PublicSet } from "../public/sagas/libraryAnswers";
import { ObservablePublicListState } from "../public/search/PublicListDelegate";
import type { PutAwayFilter } from "./findPutAwayWords";
import { getLastGame } from "./getLastGame";
import { ObservableCategoryListState } from "./ObservableCategoryListState";

interface PracticeCount extends DueAndNew {
  skill: TypeSkillGame;
}

type Counted = Pick<ObservableCategory, (typeof skillTable)[TypeSkillGame]["counts"]>;

const NOTHING: DueAndNew = { due: 0, new: 0 };

const sum = ({ due, new: added }: DueAndNew) => due + added;

/**
 * What waits in these word books for a game of the given skill. Without one, each word book gives its skill with the
 * most words, and the strongest skill of all gives its name.
 */
export function getTypeCount(books: readonly Counted[], skill?: TypeSkillGame): PracticeCount {
  const totals = (skill ? [skill] : Object.values(TypeSkillGame)).map((name) => ({ name, words: 0 }));
  const count = { due: 0, new: 0 };
  for (const book of books) {
    let most = NOTHING;
    for (const total of totals) {
      const found = book[skillTable[total.name].counts] ?? NOTHING;
      total.words += sum(found);
      if (sum(found) > sum(most)) most = found;
    }
    count.due += most.due;
    count.new += most.new;
  }
  const strongest = totals.reduce((best, other) => (other.words > best.words ? other : best));
  return { ...count, skill: strongest.name };
}

type CachedBook = Pick<ObservableCategory, "id" | "categoryName" | "categoryImage" | "totalCount">;

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The learner practises all word books together. */
    isAllWb?: boolean;
    /** The most words to be reminded of per day. */
    maxShowBadge?: string;
    /** The books of the shelves when they were last listed, by learner. */
    [shelf: `${"categories" | "clipbooks"}-${string}`]: readonly CachedBook[] | undefined;
  }
}

type Stores = Pick<RootStores, "categoryStore" | "userStore" | "setStore" | "globalVarStore" | "syncStore">;

export class ObservableMyLibraryScreen extends ObservableScreen {
  @observableRef accessor latestGame = getLastGame();
  readonly categoryListState = new ObservableCategoryListState();
  readonly clipBookListState = new ObservableCategoryListState(true);
  /** Where the words are when none of the chosen word book, or of the language, is being learned. */
  @observable accessor putAwayFilter: PutAwayFilter | undefined;
  /** The status that most of them have. */
  @observable accessor putAwayStatus: VocabularyStatus | undefined;
  /** Ready-made word books, for who has no words yet. */
  readonly publicSetListState = new ObservablePublicListState<PublicSet>(({ name }) => name);

  constructor(private readonly stores: Stores) {
    super();
  }

  get isAllWb(): boolean {
    return this.stores.globalVarStore.dataStorage.isAllWb === true;
  }

  @computed get wordBook(): ObservableCategory | null {
    return getActiveBook(this.books, this.stores) ?? null;
  }

  /** Those of last time, until the list is there. */
  getShelvedBooks(isClipBank: boolean): readonly ObservableCategory[] | undefined {
    const { items } = isClipBank ? this.clipBookListState : this.categoryListState;
    const { dataStorage } = this.stores.globalVarStore;
    return items ?? dataStorage[this.getCacheKey(isClipBank)]?.map((book) => new ObservableCategory(book));
  }

  getCacheKey(isClipBank: boolean) {
    return `${isClipBank ? "clipbooks" : "categories"}-${this.stores.userStore.currentUser?.userId}` as const;
  }

  /** Word books are there for every language; only their words belong to one. */
  @computed get hasWords(): boolean {
    return this.books.some(({ totalCount }) => totalCount > 0);
  }

  /** On a new device the words may still be on their way, or be there but not listed yet. */
  get isFetching(): boolean {
    return (
      !this.hasWords &&
      (this.stores.syncStore.currentState === "SYNCING" ||
        this.categoryListState.fetchState === ActivityState.ACTIVE)
    );
  }

  /** Whether there is anything to play with. */
  get canPlay(): boolean {
    return this.isAllWb ? this.hasWords : (this.wordBook?.totalCount ?? 0) > 0;
  }

  /** Undefined until the words have been counted. */
  @computed get practice(): PracticeCount | undefined {
    const books = this.isAllWb ? this.books : this.wordBook ? [this.wordBook] : [];
    const isCounted = books.every(
      (book) => book.spacedRepetitionCounts && book.writingCounts && book.speakingCounts,
    );
    if (books.length === 0 || !isCounted) return undefined;
    return getTypeCount(books, this.latestGame.skill);
  }

  private get books(): readonly ObservableCategory[] {
    return this.stores.categoryStore.bookList;
  }
}
