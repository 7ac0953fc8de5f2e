import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { Services } from "@/core/store/ServiceRegistry";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ListRefresher } from "../lists/ListRefresher";
import { showSortMenu } from "../lists/showSortMenu";
import { addWordTo } from "../menus/addWordTo";
import type { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import { openTerm } from "../terms/openTerm";
import type { VocabularyActionMenuDelegate } from "../terms/VocabularyActionMenuDelegate";
import { VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";
import { toConditions, type VocabularyFilter } from "../terms/vocabularyFilters";
import type { ObservableCategoryDetailScreen } from "./ObservableCategoryDetailScreen";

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
  private searchTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableCategoryDetailScreen,
    private readonly setStore: ObservableSetStore,
    private readonly categoryMenu: CategoryActionMenuDelegate,
    private readonly termMenu: VocabularyActionMenuDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly openClip?: Services["openClip"],
  ) {
    const { vocabularyListState } = model;
    this.refresher = new ListRefresher(eventBus, vocabularyListState.shouldShowRefreshNotice, this.refresh);
  }

  start(observer: Observer): void {
    const { model } = this;
    new VocabularyLiveUpdateDelegate(this.eventBus, model.vocabularyListState, () => ({
      ...this.place,
      filter: model.selectedVocabularyFilter,
    })).autoUpdateEditedVocabulary();
    this.refresher.start([
      ActionType.VOCABULARY__ADD_SUCCEEDED,
      ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED,
      ActionType.VOCABULARY__EDIT_MULTIPLE_SUCCEEDED,
      ActionType.VOCABULARY__BULK_EDIT_SUCCEEDED,
    ]);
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
    clearTimeout(this.searchTimer);
  }

  /** What is shown stays until the first page has arrived. */
  private prepareAndFetch(): void {
    const { model, place } = this;
    const { setId } = place;
    if (!setId) return;
    const interval =
      this.setStore.currentSet?.spacedRepetitionInitialInterval ||
      config.spacedRepetition.defaultInitialInterval;
    const list = {
      filterCondition: toConditions(
        model.selectedVocabularyFilter,
        { setId, categoryNames: place.categoryName === undefined ? undefined : [place.categoryName] },
        interval,
      ),
      sortType: model.selectedSortType,
      textSearch: model.textSearch.trim(),
    };
    model.vocabularyListState.listTerms((offset) =>
      this.eventBus.request(ActionType.VOCABULARY__FETCH, { list, offset }),
    );
  }

  readonly refresh = (): void => {
    runInAction(() => this.model.vocabularyListState.shouldShowRefreshNotice.set(false));
    this.prepareAndFetch();
  };

  readonly onChangeSearchText = (text: string): void => {
    runInAction(() => {
      this.model.textSearch = text;
    });
    clearTimeout(this.searchTimer);
    this.searchTimer = setTimeout(() => this.prepareAndFetch(), SEARCH_PAUSE);
  };

  readonly selectFilter = (filter: VocabularyFilter): void => {
    runInAction(() => {
      this.model.selectedVocabularyFilter = filter;
    });
    this.model.vocabularyListState.clear();
    this.prepareAndFetch();
  };

  readonly showVocabularySortMenu = (): void =>
    showSortMenu(
      this.navigatorDelegate,
      "VOCABULARY_SORT_MENU",
      config.vocabulary.sortMap,
      this.model.selectedSortType,
      (sortType) => {
        runInAction(() => {
          this.model.selectedSortType = sortType;
        });
        this.model.vocabularyListState.clear();
        this.prepareAndFetch();
      },
    );

  readonly showCategoryActionMenu = (): void => {
    const { category, isClipbank, selectedVocabularyFilter: filter } = this.model;
    const vocabularyStatus =
      Object.values(VocabularyStatus).find((status) => status === filter) ?? VocabularyStatus.ACTIVE;
    this.categoryMenu.show(category, { vocabularyStatus, isClipbank });
  };

  readonly showVocabularyActionMenu = (vocabulary: ObservableVocabulary): void =>
    this.termMenu.show(vocabulary, this.model.isClipbank);

  readonly showVocabularyDetail = (vocabulary: ObservableVocabulary): void => {
    const { openClip, eventBus, navigatorDelegate } = this;
    const { isClipbank, vocabularyListState } = this.model;
    if (isClipbank && openClip) openClip(vocabulary.toRaw(), eventBus, navigatorDelegate);
    else if (!isClipbank) openTerm(vocabulary, vocabularyListState.terms, navigatorDelegate);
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
