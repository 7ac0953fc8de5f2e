import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { baseConstants } from "@/core/config/baseConstants";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { holdsMeaning } from "@/core/text/holdsMeaning";
import { normalizeText } from "@/core/text/normalizeText";
import { reportFailure } from "@/core/utils/reportFailure";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { describeKnownTerm } from "@/state/terms/describeKnownTerm";
import { wordChanges } from "@/state/terms/wordChanges";
import { getActiveBook, listChosenBooks, saveActiveBook } from "@/state/user/activeBook";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { convertVocabularyToWordAdded } from "./convertVocabularyToWordAdded";
import { showNotifyLongText } from "./showNotifyLongText";

/** The word book that takes what the learner saves, and what it holds already. */
export class ObservableActiveBookState {
  @observable accessor selectedCategory = "";
  @observable accessor selectedCategoryImage = "";
  /** All word books by name. */
  @observableRef accessor categories: readonly string[] = [];
  /** Those of the texts on the screen that it holds, in the form in which texts are compared, with their meanings. */
  @observableRef accessor wordCheckAdded: ReadonlyMap<string, readonly string[]> = new Map();
}

interface Book {
  categoryName: string;
  categoryImage?: string | null;
  totalCount: number;
}

interface WordToSave {
  /** The term with its extra fields. */
  text: string;
  /** One meaning with its extra fields. */
  meaning: string;
  source: string;
  /** Said where there is nothing else to tell. */
  message?: string;
}

const MAX_BOOKS = 2000;
const termParser = new VocabularyExtraFieldParser();
const parser = new DefinitionExtraFieldParser();
const toKey = (text: string): string => normalizeText(toFieldText(text));

/** Lets the learner choose where words are saved, and knows which ones are there already. */
export class ActiveBookDelegate {
  /** The texts that were asked about. Only they are read from the word book, however large it is. */
  private readonly asked = new Set<string>();
  private readonly unread = new Set<string>();
  /** An answer to an earlier reading may be older than the word book. */
  private reading = 0;
  private listing: Promise<void> = Promise.resolve();

  constructor(
    private readonly screen: ScreenTools,
    readonly state: ObservableActiveBookState,
    /** Words of the other word books count as saved, too. */
    private readonly countsAllBooks = false,
  ) {
    const { observer, eventBus } = screen;
    // It can be chosen on a card over this screen.
    observer.reaction(
      () => this.chosenName,
      () => {
        if (this.isChosenOtherwise) this.prepareAndSearch();
      },
    );
    // On a new device the word books may arrive while the screen is open.
    eventBus.subscribe(
      on(ActionType.SYNC__SYNC_COMPLETED, ({ needUpdateMyLibraryScreen }) => {
        if (!needUpdateMyLibraryScreen) return;
        if (this.isChosenOtherwise) this.prepareAndSearch();
        else this.loadWordAddedData();
      }),
    );
    // Whichever screen asked for them.
    eventBus.subscribe(on(wordChanges, this.loadWordAddedData));
  }

  /** Takes the named word book, the one used last or the first, in this order. */
  readonly prepareAndSearch = (name?: string): void => {
    runInAction(() => {
      this.state.selectedCategory = name ?? (this.chosenName || this.state.selectedCategory);
    });
    // The choice holds for this screen all the same.
    if (name)
      saveActiveBook(this.screen, name).catch((caught) =>
        this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught)),
      );
    const setId = this.screen.rootStore.setStore.currentSetId;
    if (setId === undefined) {
      this.keepLastBook();
      return;
    }
    const filterCondition = { setId, vocabularyStatus: VocabularyStatus.ACTIVE };
    const sortType = CategorySortType.SORT_BY_NAME_ASC;
    this.listing = this.screen.eventBus
      .request(
        ActionType.MY_LIBRARY__FETCH_CATEGORY,
        { filterCondition, sortType, limit: MAX_BOOKS },
        // A word may be waiting for it.
        { outlivesScreen: true },
      )
      .then(
        ({ categoryList }) => this.finishGetAllCategories(categoryList, name),
        () => this.keepLastBook(),
      );
  };

  /** Saves a word, and says what became of one that the learner had. True when it is in the word book. */
  readonly save = async ({ text, meaning, source, message }: WordToSave): Promise<boolean> => {
    const { dialogDelegate } = this.screen;
    const term = termParser.parse(text).vocabularyTerm;
    showNotifyLongText(term, dialogDelegate).catch((failure) => reportFailure(failure, "Length notice"));
    // Until the word books are listed, the selected one is a guess: it may be gone, or of another language.
    await this.listing;
    const { selectedCategory, selectedCategoryImage } = this.state;
    try {
      const added = await new AddVocabularyDelegate(this.screen).addVocabularyByText({
        text,
        meaning,
        source,
        categoryName: selectedCategory || baseConstants.defaultCategoryName,
        categoryImage: selectedCategoryImage,
      });
      const said = (added.isMoved || added.isBack ? describeKnownTerm(added) : undefined) ?? message;
      if (said) showSnackBar({ text: said });
    } catch (caught) {
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return false;
    }
    this.addSaved(term, parser.parse(meaning).plainMeaning);
    return true;
  };

  /** Where the word books are not known, the one of last time serves all the same. */
  readonly keepLastBook = (): void => {
    runInAction(() => {
      this.state.selectedCategory ||= this.chosenName || baseConstants.defaultCategoryName;
    });
    this.loadWordAddedData();
  };

  readonly openSelectActiveBook = (): void => {
    const { navigatorDelegate } = this.screen;
    navigatorDelegate.showLightBox(ScreenName.WORD_BOOK_SELECT_CONTAINER, {
      selectedCategoryName: this.state.selectedCategory,
      selectCategory: (name: string) => {
        navigatorDelegate.dismissLightBox();
        if (name) this.prepareAndSearch(name);
      },
      createCategory: () => this.showCreateWordbookMenu(true),
    });
  };

  /** The new word book becomes the chosen one. */
  readonly showCreateWordbookMenu = (isFromLightBox = false): void => {
    const { navigatorDelegate } = this.screen;
    const passedProps = { finishCreateCategory: (name: string) => this.prepareAndSearch(name) };
    if (isFromLightBox) {
      navigatorDelegate.dismissLightBox();
      navigatorDelegate.showModal(ScreenName.ADD_WORDBOOK_CONTAINER, { ...passedProps, onClose() {} });
    } else {
      navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, passedProps);
    }
  };

  /**
   * Whether the term is in the word book: with this meaning, where one is given. The first question about a text is
   * passed on to the database, and observers hear of its answer.
   */
  readonly checkAdded = (text: string, definition?: string): boolean => {
    this.watch([text]);
    const meanings = this.state.wordCheckAdded.get(toKey(text));
    return (
      meanings !== undefined &&
      (definition === undefined || holdsMeaning(meanings.map(toFieldText), toFieldText(definition)))
    );
  };

  /** The meanings that the word book holds of the text, each once. */
  readonly listSaved = (text: string): readonly string[] => {
    this.watch([text]);
    const meanings = this.state.wordCheckAdded.get(toKey(text)) ?? [];
    return [...new Map(meanings.map((meaning) => [toKey(meaning), meaning])).values()];
  };

  /** Finds out about texts before somebody asks. */
  readonly watch = (texts: readonly string[]): void => {
    const fresh = texts.filter((text) => text && !this.asked.has(text));
    for (const text of fresh) this.asked.add(text);
    this.readSoon(fresh);
  };

  /** Marks what was just saved, before the database has been read again. */
  private addSaved(text: string, meaning: string): void {
    this.watch([text]);
    const key = toKey(text);
    const { wordCheckAdded } = this.state;
    runInAction(() => {
      this.state.wordCheckAdded = new Map(wordCheckAdded).set(key, [
        ...(wordCheckAdded.get(key) ?? []),
        meaning,
      ]);
    });
  }

  readonly loadWordAddedData = (): void => {
    this.reading++;
    this.readSoon([...this.asked]);
  };

  private get chosenName(): string | undefined {
    return listChosenBooks(this.screen.rootStore)[0];
  }

  private get isChosenOtherwise(): boolean {
    const { chosenName } = this;
    const { selectedCategory } = this.state;
    return Boolean(chosenName && selectedCategory) && chosenName !== selectedCategory;
  }

  /** All that one drawing asks about goes into one request. */
  private readSoon(texts: readonly string[]): void {
    if (this.unread.size === 0 && texts.length > 0) void Promise.resolve().then(() => this.read());
    for (const text of texts) this.unread.add(text);
  }

  private async read(): Promise<void> {
    const { reading, state } = this;
    const termList = [...this.unread].map(toFieldText);
    this.unread.clear();
    const setId = this.screen.rootStore.setStore.currentSetId;
    if (setId === undefined || !state.selectedCategory) return;
    const answer = await this.screen.eventBus
      .request(ActionType.VOCABULARY__FETCH_BY_TERMS, {
        termList,
        setId,
        categoryName: this.countsAllBooks ? undefined : state.selectedCategory,
      })
      // Saved words are only left unmarked.
      .catch(() => undefined);
    if (!answer || reading !== this.reading) return;
    const words = new Map(state.wordCheckAdded);
    for (const term of termList) words.delete(toKey(term));
    for (const { text, definitions } of convertVocabularyToWordAdded(answer.vocabularyList)) {
      const meanings = definitions.map((definition) => parser.parse(definition).plainMeaning);
      words.set(toKey(text), [...(words.get(toKey(text)) ?? []), ...meanings]);
    }
    runInAction(() => {
      state.wordCheckAdded = words;
    });
  }

  private finishGetAllCategories(books: readonly Book[], name?: string): void {
    const { state } = this;
    const active = getActiveBook(books, this.screen.rootStore);
    runInAction(() => {
      state.categories = books.map(({ categoryName }) => categoryName);
      if (name === undefined)
        state.selectedCategory = active?.categoryName ?? baseConstants.defaultCategoryName;
      const chosen = books.find(({ categoryName }) => categoryName === state.selectedCategory);
      state.selectedCategoryImage = chosen?.categoryImage ?? "";
    });
    if (active && !this.screen.rootStore.userStore.settings.activeBook && !name)
      void saveActiveBook(this.screen, active.categoryName);
    this.loadWordAddedData();
  }
}
