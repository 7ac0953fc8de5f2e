import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ListRefresher } from "../lists/ListRefresher";
import { VocabularyListDelegate } from "../terms/VocabularyListDelegate";
import { changesToReloadFor, VocabularyLiveUpdateDelegate } from "../terms/VocabularyLiveUpdateDelegate";
import type { VocabularySelectionDelegate } from "../terms/VocabularySelectionDelegate";
import type { ObservableSearchScreen } from "./ObservableSearchScreen";

const PAUSE = 80;

/** Finds the learner's own words of the current set, or clips, while the learner types. */
export class WordSearchScreenDelegate {
  private readonly refresher: ListRefresher;
  private readonly listDelegate: VocabularyListDelegate;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableSearchScreen,
    private readonly setStore: ObservableSetStore,
    private readonly selectionDelegate: VocabularySelectionDelegate,
  ) {
    this.refresher = new ListRefresher(eventBus, model.vocabularyListState, this.refreshCurrentList);
    this.listDelegate = new VocabularyListDelegate(eventBus, setStore, model.vocabularyListState);
  }

  start(): void {
    new VocabularyLiveUpdateDelegate(this.eventBus, this.model.vocabularyListState, () => ({
      setId: this.setStore.currentSetId,
    })).autoUpdateEditedVocabulary();
    this.refresher.start([ActionType.SET__SELECT, ...changesToReloadFor]);
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  stop(): void {
    clearTimeout(this.timer);
  }

  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    clearTimeout(this.timer);
    this.timer = setTimeout(this.search, PAUSE);
  };

  /** At once, when the learner presses the key for it. */
  readonly handleSearchInputEnd = (): void => {
    if (this.model.searchInput.trim()) RemoteLogger.logEvent("search_own_vocabulary");
    this.search();
  };

  private readonly search = (): void => {
    clearTimeout(this.timer);
    const text = this.model.searchInput.trim();
    if (text === this.model.searchedText) return;
    runInAction(() => {
      this.model.searchedText = text;
    });
    this.selectionDelegate.clearSelections();
    this.refreshCurrentList();
  };

  readonly refreshCurrentList = (): void => {
    const { vocabularyListState, searchedText: searchTerm, isClipBank } = this.model;
    const setId = this.setStore.currentSetId;
    runInAction(() => vocabularyListState.shouldShowRefreshNotice.set(false));
    if (searchTerm && setId) this.listDelegate.prepareAndSearch({ setId, searchTerm, isClipBank });
    else vocabularyListState.clear();
  };
}
