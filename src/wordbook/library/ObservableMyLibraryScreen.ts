import { computed, observable } from "mobx";
import { LastestGame } from "@/core/enums/LastestGame";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { countPractice, type PracticeCount } from "./countPractice";
import { getLastGame } from "./lastGames";
import { ObservableCategoryListState } from "./ObservableCategoryListState";

declare module "@/core/stores/ObservableGlobalVarStore" {
  interface GlobalData {
    /** The learner practises all word books together. */
    isAllWb?: boolean;
    /** The most words to be reminded of per day. */
    maxShowBadge?: string;
  }
}

type Stores = Pick<RootStores, "categoryStore" | "userStore" | "globalVarStore">;

export class ObservableMyLibraryScreen extends ObservableScreen {
  @observable accessor lastestGame = LastestGame.ANKI_FLASH_CARD;
  readonly categoryListState = new ObservableCategoryListState();
  readonly clipBookListState = new ObservableCategoryListState(true);

  constructor(
    componentId: string,
    private readonly stores: Stores,
  ) {
    super(componentId, ScreenName.MY_LIBRARY_SCREEN);
  }

  get isAllWb(): boolean {
    return this.stores.globalVarStore.dataStorage.isAllWb === true;
  }

  /** The chosen one; when that was renamed or deleted, the first that has words in this language. */
  @computed get wordBook(): ObservableCategory | null {
    const { categoryStore, userStore } = this.stores;
    const chosen = userStore.currentUser?.activeBook;
    return (
      (chosen && categoryStore.firstCategory(chosen)) ||
      this.books.find(({ totalCount }) => totalCount > 0) ||
      categoryStore.firstCategory()
    );
  }

  /** Word books are there for every language; only their words belong to one. */
  @computed get hasWords(): boolean {
    return this.books.some(({ totalCount }) => totalCount > 0);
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
    return countPractice(books, getLastGame(this.lastestGame).skill);
  }

  @computed private get books(): ObservableCategory[] {
    return [...(this.stores.categoryStore.categories?.values() ?? [])];
  }
}
