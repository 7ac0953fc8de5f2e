/*
 * Lists the terms of a book and keeps the list up to date while the learner filters, sorts,
 * searches and edits. The model holds the choices, and prepareAndFetch turns them into one query,
 * whether it is called by start, a refresh, a search or a new choice. The result arrives in
 * vocabularyListState, which the selection, the menus and the live updates share. A new filter or
 * sort type clears the list first; a search or refresh does not.
 */
import { action, observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { fetchKeptTerms } from "../../library/fetchKeptTerms";
import { findPutAwayWords, type PutAwayFilter } from "../../library/findPutAwayWords";
import { categoryStrings } from "../categoryStrings";
import { ListRefresher } from "../lists/ListRefresher";
import { showSortMenu } from "../lists/showSortMenu";
import { addWordTo } from "../menus/addWordTo";
import { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import { showFailure } from "../menus/showFailure";
import { createTermListTools, type TermListTools } from "../terms/createTermListTools";
import { ObservableVocabularyListState } from "../terms/ObservableVocabularyListState";
import { openTerm } from "../terms/openTerm";
import { VocabularyListDelegate } from "../terms/VocabularyListDelegate";
import { changesToReloadFor, VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";
import { toStatus, type VocabularyFilter } from "../terms/vocabularyFilters";

export class ObservableCategoryDetailScreen extends ObservableScreen {
  readonly vocabularyListState = new ObservableVocabularyListState();
  @observable accessor selectedVocabularyFilter: VocabularyFilter;
  @observable accessor selectedSortType = VocabularySortType.SORT_BY_CREATION_TIME_DESC;
  /**
   * The text in the field as typed. The list state has a textSearch of its own, which belongs to
   * the search that was made.
   */
  @observable accessor textSearch = "";
  /** Where the words are when none is being learned. Undefined: there are none. Null: not known yet. */
  @observable accessor putAwayFilter: PutAwayFilter | undefined | null = null;

  constructor(
    readonly category: ObservableCategory,
    readonly isClipBank = false,
    filter: VocabularyFilter = VocabularyStatus.ACTIVE,
  ) {
    super();
    this.selectedVocabularyFilter = filter;
  }
}

/**
 * Milliseconds without a new letter before the search begins, so "plum" typed quickly makes one
 * fetch and not four.
 */
const SEARCH_PAUSE = 80;

/**
 * Adds just the type; the delegate gets the function itself through the props of the screen.
 */
declare module "@/core/store/ServiceRegistry" {
  interface Services {
    /** Plays a clip out of its book. */
    openClip(clip: SavedTerm, eventBus: EventBus, navigatorDelegate: NavigatorDelegate): void;
  }
}

/** Lists the terms of a word book or clip book, and finds some of them while the learner types. */
export class CategoryDetailScreenDelegate {
  readonly tools: TermListTools;
  private readonly model: ObservableCategoryDetailScreen;
  private readonly refresher: ListRefresher;
  private searchTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly screen: OpenScreen<object, ObservableCategoryDetailScreen>) {
    const { eventBus, observableScreen } = screen;
    this.tools = createTermListTools(screen);
    this.model = observableScreen;
    // refresh is an arrow function in a field, set before this constructor body runs, so it can be
    // handed over here and keeps its this.
    this.refresher = new ListRefresher(eventBus, observableScreen.vocabularyListState, this.refresh);
  }

  start(): void {
    const { model } = this;
    const { eventBus, observer } = this.screen;
    // A function and not a fixed value, because the name and filter can change and an edit has to
    // be judged by those that hold at the time. For a clip book categoryName is undefined.
    new VocabularyLiveUpdateDelegate(eventBus, model.vocabularyListState, () => ({
      setId: this.place.setId,
      categoryName: this.place.categoryNames?.[0],
      filter: model.selectedVocabularyFilter,
    })).autoUpdateEditedVocabulary();
    this.refresher.start(changesToReloadFor);
    // A word book is queried by its name, so a rename calls for a new fetch.
    observer.reaction(() => model.category.categoryName, this.refresh);
    observer.reaction(() => this.emptyList, this.findPutAwayWords);
    this.prepareAndFetch();
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  stop(): void {
    // A search still waiting for its pause would otherwise fetch for a screen that is gone.
    clearTimeout(this.searchTimer);
  }

  private prepareAndFetch(): void {
    const { model } = this;
    const { setId, categoryNames } = this.place;
    // Without a set nothing is fetched. Both the current set and the id of a clip book's category
    // can be undefined.
    if (!setId) return;
    // The text is trimmed here and not in the model, or the space between two words would vanish
    // from the field as it is typed.
    new VocabularyListDelegate(this.screen, model.vocabularyListState).prepareAndFetch({
      setId,
      categoryNames,
      isClipBank: model.isClipBank,
      filter: model.selectedVocabularyFilter,
      sortType: model.selectedSortType,
      textSearch: model.textSearch.trim(),
    });
  }

  /**
   * For choices that the listed terms no longer fit. The change comes first, since the fetch reads
   * the model, and the list is cleared before fetching so that old terms do not stand under the
   * new choice.
   */
  private listAnew(change: () => void): void {
    runInAction(change);
    this.tools.selection.clearSelections();
    this.model.vocabularyListState.clear();
    this.prepareAndFetch();
  }

  readonly refresh = (): void => {
    runInAction(() => this.model.vocabularyListState.shouldShowRefreshNotice.set(false));
    this.prepareAndFetch();
  };

  readonly onChangeSearchText = (text: string): void => {
    runInAction(() => {
      this.model.textSearch = text;
    });
    // Nothing must be changed that the learner can no longer see.
    this.tools.selection.clearSelections();
    clearTimeout(this.searchTimer);
    this.searchTimer = setTimeout(() => this.prepareAndFetch(), SEARCH_PAUSE);
  };

  readonly selectFilter = (filter: VocabularyFilter): void =>
    this.listAnew(() => {
      this.model.selectedVocabularyFilter = filter;
    });

  readonly showVocabularyFilterMenu = (): void =>
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_VOCABULARY_FILTER, {
      title: categoryStrings.filter,
      selectedVocabularyFilterList: [this.model.selectedVocabularyFilter],
      // Takes the first filter chosen; an empty choice counts as ALL.
      onSelect: ([filter = VocabularyFilterEnum.ALL]) => this.selectFilter(filter),
    });

  readonly showVocabularySortMenu = (): void =>
    showSortMenu(this.screen.navigatorDelegate, {
      testID: "VOCABULARY_SORT_MENU",
      sortMap: config.vocabulary.sortMap,
      selectedSortType: this.model.selectedSortType,
      onSelect: (sortType) =>
        this.listAnew(() => {
          this.model.selectedSortType = sortType;
        }),
    });

  /** Its entries change the terms that are listed, and no others. */
  readonly showCategoryActionMenu = async (): Promise<void> => {
    const { category, isClipBank, selectedVocabularyFilter: filter, vocabularyListState } = this.model;
    const { source, totalCount } = vocabularyListState;
    const { ACTIVE, STARED } = VocabularyStatus;
    // A filter without a status falls back to ACTIVE. It then differs from vocabularyStatus, so
    // isWhole is false and the terms are named one by one.
    const vocabularyStatus = toStatus(filter) ?? ACTIVE;
    // A status that is listed whole changes together with the word book itself.
    const isWhole = filter === vocabularyStatus && filter !== STARED && !source?.textSearch;
    // A status listed whole sends no terms, goes by the count of the list and may close the screen
    // after a deletion. A narrower list has its terms fetched first, which can fail, hence the
    // catch around it.
    try {
      new CategoryActionMenuDelegate(this.screen).show(category, {
        vocabularyStatus,
        isClipBank,
        terms: isWhole ? undefined : (await source?.fetchStates())?.states,
        hasWords: (isWhole ? totalCount : category.totalCount) > 0,
        onDeleted: isWhole ? () => this.closeIfGone() : undefined,
      });
    } catch (caught) {
      showFailure(caught);
    }
  };

  /** A word added to what is left of a deleted word book would bring it back. */
  private async closeIfGone(): Promise<void> {
    // Deleting the listed status can leave words of another, such as archived ones, so what is
    // kept is asked first. If asking fails, left is undefined, the comparison is false and the
    // screen stays open.
    const left = await fetchKeptTerms(this.screen.eventBus, this.place).catch(() => undefined);
    if (left?.length === 0) this.screen.navigatorDelegate.dismissScreen();
  }

  /** What is listed when no word of the book is being learned. */
  private get emptyList() {
    // Returns the empty map itself and not true, so the reaction in start can tell one empty list
    // from the next. With a boolean, a word that goes from archived to ignored would not start a
    // new lookup. A list not loaded yet gives null.
    const { selectedVocabularyFilter, vocabularyListState } = this.model;
    const { byKey, textSearch } = vocabularyListState;
    const isEmpty = byKey?.size === 0 && !textSearch && selectedVocabularyFilter === VocabularyStatus.ACTIVE;
    return isEmpty ? byKey : null;
  }

  private readonly findPutAwayWords = async (list: unknown): Promise<void> => {
    // Wrapped in an action because it also runs after the await, when an action around the call
    // would have ended.
    const set = action((filter: typeof this.model.putAwayFilter) => {
      this.model.putAwayFilter = filter;
    });
    // Null first, so the view makes no claim while the answer is pending. Then comes the filter
    // that was found, or undefined when there is none or the lookup fails.
    set(null);
    if (list) set((await findPutAwayWords(this.screen.eventBus, this.place).catch(() => undefined))?.filter);
  };

  readonly showVocabularyActionMenu = (vocabulary: ObservableVocabulary): void =>
    this.tools.termMenu.show(vocabulary, { isClip: this.model.isClipBank });

  readonly showVocabularyDetail = (vocabulary: ObservableVocabulary): void => {
    const { eventBus, navigatorDelegate, props } = this.screen;
    const { isClipBank, vocabularyListState } = this.model;
    // A clip is played, while a word opens its detail together with the list state, from which the
    // learner can leaf on.
    if (isClipBank) props.openClip(vocabulary.toRaw(), eventBus, navigatorDelegate);
    else openTerm(vocabulary, vocabularyListState, navigatorDelegate);
  };

  readonly addVocabulary = (): void => addWordTo(this.model.category, this.screen.navigatorDelegate);

  /** A clip book is a set of its own. */
  private get place(): { setId: string | undefined; categoryNames?: string[] } {
    // A clip book is found by its id alone, a word book by its name within the current set. Both
    // are read anew at each use, so a rename or a change of set counts in the next query.
    const { category, isClipBank } = this.model;
    return isClipBank
      ? { setId: category.id }
      : { setId: this.screen.rootStore.setStore.currentSetId, categoryNames: [category.categoryName] };
  }
}
