/*
 * Runs the word book screen: it turns the model's filter, sort order and search text into a fetch,
 * and opens the menus and details of terms. Each load goes through prepareAndFetch, which reads
 * the model at that moment, so a change must be written to the model before fetching. A new filter
 * or sort order empties the list first, while a refresh or a search leaves the old terms in place
 * until the fetch changes them. Start must be called once to load the first list, and stop when
 * the screen goes away.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { Services } from "@/core/store/ServiceRegistry";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { bankStrings } from "../bankStrings";
import { ListRefresher } from "../lists/ListRefresher";
import { showSortMenu } from "../lists/showSortMenu";
import { addWordTo } from "../menus/addWordTo";
import type { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import { openTerm } from "../terms/openTerm";
import type { VocabularyActionMenuDelegate } from "../terms/VocabularyActionMenuDelegate";
import { VocabularyListDelegate } from "../terms/VocabularyListDelegate";
import { changesToReloadFor, VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";
import type { VocabularySelectionDelegate } from "../terms/VocabularySelectionDelegate";
import { toStatus, type VocabularyFilter } from "../terms/vocabularyFilters";
import type { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

/**
 * Milliseconds without typing before a search runs.
 */
const SEARCH_PAUSE = 80;

declare module "@/core/store/ServiceRegistry" {
  interface Services {
    /** Plays a clip out of its book. Where nothing can, a tap opens the menu of the clip. */
    openClip?(clip: SavedTerm, eventBus: EventBus, navigatorDelegate: NavigatorDelegate): void;
  }
}

/** Lists the terms of a word book or clip book, and finds some of them while the learner types. */
export class CategoryDetailScreenDelegate {
  private readonly refresher: ListRefresher;
  private readonly listDelegate: VocabularyListDelegate;
  /**
   * Holds the search that is still waiting, if there is one. Clearing it while undefined does
   * nothing, so callers need no check.
   */
  private searchTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableCategoryDetailScreen,
    private readonly setStore: ObservableSetStore,
    private readonly categoryMenu: CategoryActionMenuDelegate,
    private readonly termMenu: VocabularyActionMenuDelegate,
    private readonly selectionDelegate: VocabularySelectionDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly openClip?: Services["openClip"],
  ) {
    const { vocabularyListState } = model;
    this.refresher = new ListRefresher(eventBus, vocabularyListState, this.refresh);
    this.listDelegate = new VocabularyListDelegate(eventBus, setStore, vocabularyListState);
  }

  start(observer: Observer): void {
    const { model } = this;
    // The place and filter are given as a function, so they are worked out anew at each call.
    // Fixed values would go stale once the learner picks another filter or the book is renamed.
    new VocabularyLiveUpdateDelegate(this.eventBus, model.vocabularyListState, () => ({
      ...this.place,
      filter: model.selectedVocabularyFilter,
    })).autoUpdateEditedVocabulary();
    this.refresher.start(changesToReloadFor);
    // A word book's terms are fetched by its name, so after a rename the list has to be fetched
    // under the new one.
    observer.reaction(() => model.category.categoryName, this.refresh);
    this.prepareAndFetch();
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  stop(): void {
    // Without this, a search typed just before leaving would still be fetched after the screen is
    // gone.
    clearTimeout(this.searchTimer);
  }

  /**
   * Builds the whole query from the model. The search text is trimmed here and not in the model,
   * so the field keeps the spaces that the learner types: " cat " is searched as "cat".
   */
  private prepareAndFetch(): void {
    const { model } = this;
    const { setId, categoryName } = this.place;
    // With no current set, or a category without an id for a clip book, there is nowhere to look,
    // and the list is left as it is.
    if (!setId) return;
    this.listDelegate.prepareAndFetch({
      setId,
      categoryNames: categoryName === undefined ? undefined : [categoryName],
      isClipbank: model.isClipbank,
      filter: model.selectedVocabularyFilter,
      sortType: model.selectedSortType,
      textSearch: model.textSearch.trim(),
    });
  }

  /**
   * For changes that make the present list meaningless. The change comes first because the fetch
   * at the end reads it from the model. The selection is dropped and the list emptied in between,
   * so no terms of the old filter stay visible or ticked while the new ones load.
   */
  private listAnew(change: () => void): void {
    runInAction(change);
    this.selectionDelegate.clearSelections();
    this.model.vocabularyListState.clear();
    this.prepareAndFetch();
  }

  /**
   * Loads the same query again. The notice is switched off first, since this fetch answers it.
   * Unlike listAnew, this clears neither the selection nor the list. It is an arrow field, so it
   * can be handed over as a bare callback.
   */
  readonly refresh = (): void => {
    runInAction(() => this.model.vocabularyListState.shouldShowRefreshNotice.set(false));
    this.prepareAndFetch();
  };

  readonly onChangeSearchText = (text: string): void => {
    runInAction(() => {
      this.model.textSearch = text;
    });
    // Nothing must be changed that the learner can no longer see.
    this.selectionDelegate.clearSelections();
    // Each key press puts the search off again. Typing "c", "ca" and "cat" with 50 ms between them
    // runs one fetch, for "cat", 80 ms after the last key. The text and the selection change at
    // once and do not wait for it.
    clearTimeout(this.searchTimer);
    this.searchTimer = setTimeout(() => this.prepareAndFetch(), SEARCH_PAUSE);
  };

  readonly selectFilter = (filter: VocabularyFilter): void =>
    this.listAnew(() => {
      this.model.selectedVocabularyFilter = filter;
    });

  readonly showVocabularyFilterMenu = (): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.LIGHT_BOX_VOCABULARY_FILTER,
      {
        title: bankStrings.filter,
        selectedVocabularyFilterList: [this.model.selectedVocabularyFilter],
        // An empty choice gives no first item, and the default then selects the filter for all
        // terms.
        onSelect: ([filter = VocabularyFilterEnum.ALL]) => this.selectFilter(filter),
      },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );

  readonly showVocabularySortMenu = (): void =>
    showSortMenu(
      this.navigatorDelegate,
      "VOCABULARY_SORT_MENU",
      config.vocabulary.sortMap,
      this.model.selectedSortType,
      (sortType) =>
        this.listAnew(() => {
          this.model.selectedSortType = sortType;
        }),
    );

  readonly showCategoryActionMenu = (): void => {
    const { category, isClipbank, selectedVocabularyFilter: filter } = this.model;
    // Some filters may have no status of their own; the menu then works on the active terms.
    const vocabularyStatus = toStatus(filter) ?? VocabularyStatus.ACTIVE;
    this.categoryMenu.show(category, { vocabularyStatus, isClipbank });
  };

  readonly showVocabularyActionMenu = (vocabulary: ObservableVocabulary): void =>
    this.termMenu.show(vocabulary, this.model.isClipbank);

  /**
   * A clip goes to its player when one was supplied, and to its action menu otherwise. A word
   * opens its details, with the list state passed along.
   */
  readonly showVocabularyDetail = (vocabulary: ObservableVocabulary): void => {
    const { openClip, eventBus, navigatorDelegate } = this;
    const { isClipbank, vocabularyListState } = this.model;
    // The player gets the raw term and not the observable one, as its signature asks for a
    // SavedTerm.
    if (isClipbank && openClip) openClip(vocabulary.toRaw(), eventBus, navigatorDelegate);
    else if (!isClipbank) openTerm(vocabulary, vocabularyListState, navigatorDelegate);
    else this.showVocabularyActionMenu(vocabulary);
  };

  readonly addVocabulary = (): void => addWordTo(this.model.category, this.navigatorDelegate);

  /** A clip book is a set of its own. */
  private get place(): { setId: string | undefined; categoryName?: string } {
    const { category, isClipbank } = this.model;
    return isClipbank
      ? { setId: category.id }
      : { setId: this.setStore.currentSetId, categoryName: category.categoryName };
  }
}
