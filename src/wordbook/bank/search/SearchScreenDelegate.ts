/*
 * Turns typing into searches and keeps the found list up to date. Each keystroke is stored at
 * once, but a search starts after a short pause or when the learner asks for it. The text is then
 * fixed as the searched text, and the list is fetched for that text and the current set. Later
 * refreshes repeat the search from the same fixed text, so they do not pick up half-typed input.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ListRefresher } from "../lists/ListRefresher";
import { VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";
import type { ObservableSearchScreen } from "./ObservableSearchScreen";

/**
 * In milliseconds, counted from the last keystroke.
 */
const PAUSE = 80;

/** Finds the learner's own words of the current set while the learner types. */
export class SearchScreenDelegate {
  private readonly refresher: ListRefresher;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableSearchScreen,
    private readonly setStore: ObservableSetStore,
  ) {
    const { shouldShowRefreshNotice } = model.vocabularyListState;
    // The refresh function is a field, and fields are set before this body runs, so it can already
    // be handed over here.
    this.refresher = new ListRefresher(eventBus, shouldShowRefreshNotice, this.refreshCurrentList);
  }

  start(): void {
    // The set is passed as a function, so it can be read anew after the learner changes sets.
    new VocabularyLiveUpdateDelegate(this.eventBus, this.model.vocabularyListState, () => ({
      setId: this.setStore.currentSetId,
    })).autoUpdateEditedVocabulary();
    this.refresher.start([
      ActionType.SET__SELECT,
      ActionType.VOCABULARY__ADD_SUCCEEDED,
      ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED,
      ActionType.VOCABULARY__EDIT_MULTIPLE_SUCCEEDED,
    ]);
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  stop(): void {
    // Without this, a keystroke just before leaving would still start a search.
    clearTimeout(this.timer);
  }

  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    // Each keystroke restarts the wait: typing at 0, 50 and 100 ms leads to one search, at 180 ms.
    clearTimeout(this.timer);
    this.timer = setTimeout(this.handleSearchInputEnd, PAUSE);
  };

  /** At once, when the learner presses the key for it. */
  readonly handleSearchInputEnd = (): void => {
    clearTimeout(this.timer);
    const text = this.model.searchInput.trim();
    // Since the text is trimmed, adding a space to "cat" does not search again.
    if (text === this.model.searchedText) return;
    runInAction(() => {
      this.model.searchedText = text;
    });
    // Emptying the input is not logged as a search, but still goes on to the refresh, which clears
    // the list.
    if (text) RemoteLogger.logEvent("search_own_vocabulary");
    this.refreshCurrentList();
  };

  readonly refreshCurrentList = (): void => {
    const { vocabularyListState, searchedText: searchTerm } = this.model;
    const setId = this.setStore.currentSetId;
    runInAction(() => vocabularyListState.shouldShowRefreshNotice.set(false));
    // Set and text are captured for the whole list, so later pages belong to the same search as
    // the first. If either is missing, the list is cleared.
    if (searchTerm && setId)
      vocabularyListState.listTerms((offset) =>
        this.eventBus.request(ActionType.SEARCH__SEARCH, { list: { setId, searchTerm }, offset }),
      );
    else vocabularyListState.clear();
  };
}
