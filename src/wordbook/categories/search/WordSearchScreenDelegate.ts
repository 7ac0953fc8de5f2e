/*
 * Turns what the learner types into a filled list. Each change is stored at once and arms a short
 * timer; when it runs out, or on submit, the trimmed text becomes searchedText and the list is
 * fetched for it. Refreshes caused by other events take the same last step, so they repeat the
 * search that is on show and not the text half typed. The screen must call start when it mounts
 * and stop when it unmounts.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ListRefresher } from "../lists/ListRefresher";
import { createTermListTools, type TermListTools } from "../terms/createTermListTools";
import { ObservableVocabularyListState } from "../terms/ObservableVocabularyListState";
import { openTerm } from "../terms/openTerm";
import { VocabularyListDelegate } from "../terms/VocabularyListDelegate";
import { changesToReloadFor, VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";

export class ObservableSearchScreen extends ObservableScreen {
  readonly vocabularyListState = new ObservableVocabularyListState();
  @observable accessor searchInput = "";
  /** Of the list that is shown. */
  @observable accessor searchedText = "";

  constructor(readonly isClipBank = false) {
    super();
  }
}

/**
 * In milliseconds, counted from the last keystroke.
 */
const PAUSE = 80;

/** Finds the learner's own words of the current set, or clips, while the learner types. */
export class WordSearchScreenDelegate {
  readonly tools: TermListTools;
  private readonly model: ObservableSearchScreen;
  private readonly refresher: ListRefresher;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly screen: OpenScreen<object, ObservableSearchScreen>) {
    const { eventBus, observableScreen } = screen;
    this.tools = createTermListTools(screen);
    this.model = observableScreen;
    // refreshCurrentList can be handed over here because field initialisers run before the
    // constructor body.
    this.refresher = new ListRefresher(
      eventBus,
      observableScreen.vocabularyListState,
      this.refreshCurrentList,
    );
  }

  start(): void {
    const { eventBus, rootStore } = this.screen;
    // The set ID is given as a function, so it can be read again after the learner has changed
    // sets.
    new VocabularyLiveUpdateDelegate(eventBus, this.model.vocabularyListState, () => ({
      setId: rootStore.setStore.currentSetId,
    })).autoUpdateEditedVocabulary();
    // Choosing another set is among the reasons to reload, as the words found belong to one set.
    this.refresher.start([ActionType.SET__SELECT, ...changesToReloadFor]);
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  stop(): void {
    // Without this a search still waiting would run after the screen is gone.
    clearTimeout(this.timer);
  }

  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    // Each keystroke cancels the one before: "c", "ca" and "cat" typed 50 ms apart arm three
    // timers, of which two are cleared, and a single search for "cat" runs 80 ms after the last.
    clearTimeout(this.timer);
    this.timer = setTimeout(this.search, PAUSE);
  };

  /** At once, when the learner presses the key for it. */
  readonly handleSearchInputEnd = (): void => {
    // Blank input is not logged, but it still goes on to search, which can empty the list.
    if (this.model.searchInput.trim()) RemoteLogger.logEvent("search_own_vocabulary");
    this.search();
  };

  private readonly search = (): void => {
    // On submit a timer may still be waiting; it is dropped, as this call does its work.
    clearTimeout(this.timer);
    const text = this.model.searchInput.trim();
    // Compared after trimming, so going from "cat" to "cat " neither fetches again nor loses the
    // selection.
    if (text === this.model.searchedText) return;
    runInAction(() => {
      this.model.searchedText = text;
    });
    // Cleared before the new results are fetched, so that no selection made in the old list
    // carries over to them.
    this.tools.selection.clearSelections();
    this.refreshCurrentList();
  };

  readonly open = (vocabulary: ObservableVocabulary): void => {
    const { eventBus, navigatorDelegate, props } = this.screen;
    const { isClipBank, vocabularyListState } = this.model;
    if (isClipBank) props.openClip(vocabulary.toRaw(), eventBus, navigatorDelegate);
    else openTerm(vocabulary, vocabularyListState, navigatorDelegate);
  };

  readonly showMenu = (vocabulary: ObservableVocabulary): void =>
    this.tools.termMenu.show(vocabulary, { isClip: this.model.isClipBank });

  /**
   * Also the path for the list's own refresh and for the refresher. It reads searchedText, so
   * searchInput may be ahead of it.
   */
  readonly refreshCurrentList = (): void => {
    const { vocabularyListState, searchedText: searchTerm, isClipBank } = this.model;
    const setId = this.screen.rootStore.setStore.currentSetId;
    // The notice goes first, whichever branch follows, since the list is about to be brought up to
    // date.
    runInAction(() => vocabularyListState.shouldShowRefreshNotice.set(false));
    // With no text or no current set there is nothing to ask for, and the old results are removed.
    if (searchTerm && setId)
      new VocabularyListDelegate(this.screen, vocabularyListState).prepareAndSearch({
        setId,
        searchTerm,
        isClipBank,
      });
    else vocabularyListState.clear();
  };
}
