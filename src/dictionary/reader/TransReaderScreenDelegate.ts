import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { compareText } from "@/core/text/compareText";
import { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import type { SuggestTextDelegate } from "../translate/SuggestTextDelegate";
import type { TranslateLightBoxDelegate } from "../translate/TranslateLightBoxDelegate";
import type { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";
import type { ObservableTransReaderScreen } from "./ObservableTransReaderScreen";

const SHOWN_HISTORY = 10;

/** Finds words and sentences, and remembers what was searched. */
export class TransReaderScreenDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly eventBus: Pick<EventBus, "publish">,
    private readonly model: ObservableTransReaderScreen,
    private readonly stores: Pick<RootStores, "historySearchStore" | "userStore">,
    private readonly suggestTextDelegate: SuggestTextDelegate,
    readonly translateDelegate: TranslateLightBoxDelegate,
    readonly promptDelegate: DictionaryPromptDelegate,
    readonly explainDelegate: ChatAIGetExplainAndExamDelegate,
  ) {}

  get autoPronunciation(): boolean {
    return this.stores.userStore.settings.autoPronunciation;
  }

  /** Call it once when the screen opens. From then on every word that is found gets a picture. */
  readonly prepare = (text = ""): void => {
    this.observer.reaction(
      () => this.model.dictionaryState.dictionary,
      (document) => {
        if (document?.image) this.translateDelegate.setSelectImg(document.image);
        else if (document) this.translateDelegate.fetchImagesOnTheInternet(this.model.searchedText, true);
      },
    );
    this.setSearchInputAndSubmit(text);
    this.translateDelegate.prepare();
  };

  readonly onChangeText = (text: string): void => {
    this.translateDelegate.setSearchInput(text);
    const { suggestListState: state } = this.model;
    if (!text.trim()) {
      this.loadHistorySearch();
      return;
    }
    // Suggestions that come after the text was searched would hide its result, or its failure.
    const isCurrent = () => this.model.searchInput === text && this.model.searchedText !== text.trim();
    this.suggestTextDelegate.searchSuggestAction(text, {
      onGetting: () => this.setSearchState(ActivityState.ACTIVE),
      onSuccess: (texts) => {
        this.setSearchState(ActivityState.INACTIVE);
        if (isCurrent()) this.showSuggestions([...new Set(texts)]);
      },
      // The lines of before still help.
      onFail: () => this.setSearchState(ActivityState.ERROR),
    });
    if (state.suggestList[0]?.type === "history") this.hideSuggestions();
  };

  readonly loadHistorySearch = (): void => {
    const { history } = this.stores.historySearchStore;
    if (history.length > 0) this.showSuggestions(history.slice(0, SHOWN_HISTORY), "history");
    else this.hideSuggestions();
  };

  readonly onFocus = (): void => {
    if (!this.model.searchInput.trim()) this.loadHistorySearch();
  };

  readonly setSearchInputAndSubmit = (text = this.model.searchInput): void => {
    const wanted = text.trim();
    if (!wanted) return;
    this.hideSuggestions();
    this.translateDelegate.setSearchInput(wanted);
    this.translateDelegate.submit(wanted);
    this.eventBus.publish(createAction(ActionType.HISTORY__SEARCH, { text: wanted }));
  };

  /** Searches a word of the result in its turn. */
  readonly reSearch = (text: string): void => {
    if (!compareText(text, this.model.searchedText)) this.setSearchInputAndSubmit(text);
  };

  readonly clearDic = (): void => {
    this.translateDelegate.clear();
    this.loadHistorySearch();
  };

  private showSuggestions(texts: readonly string[], type?: "history"): void {
    runInAction(() => {
      const { suggestListState } = this.model;
      suggestListState.suggestList = texts.map((text) => new ObservableSuggestItem(type, text));
      suggestListState.showSuggest = texts.length > 0;
    });
  }

  private hideSuggestions(): void {
    runInAction(() => {
      this.model.suggestListState.showSuggest = false;
    });
  }

  private setSearchState(searchState: ActivityState): void {
    runInAction(() => {
      this.model.suggestListState.searchState = searchState;
    });
  }
}
