/*
 * Runs the search of the reader page. Typed text goes into the model, and either completions or
 * earlier searches go into `suggestListState`; a submitted text goes to the translate delegate
 * and, as an event, to the history. `searchInput` and `searchedText` in the model are compared to
 * drop completions that come too late.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { compareText } from "@/core/text/compareText";
import { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import {
  ChatAIGetExplainAndExamDelegate,
  ObservableAiExplainItem,
} from "../explain/ChatAIGetExplainAndExamDelegate";
import { fetchSuggestions } from "../translate/fetchSuggestions";
import {
  ObservableTranslateLightBox,
  TranslateLightBoxDelegate,
} from "../translate/TranslateLightBoxDelegate";
import { DictionaryPromptDelegate } from "./DictionaryPromptDelegate";

export class ObservableTransReaderScreen extends ObservableTranslateLightBox {
  readonly aiExplainItem = new ObservableAiExplainItem();
}

/**
 * The store may hold more: of 25 searches, the first ten in its order are shown.
 */
const SHOWN_HISTORY = 10;

/** Finds words and sentences, and remembers what was searched. */
export class TransReaderScreenDelegate {
  readonly translateDelegate: TranslateLightBoxDelegate;
  readonly promptDelegate: DictionaryPromptDelegate;
  readonly explainDelegate: ChatAIGetExplainAndExamDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableTransReaderScreen>) {
    const { eventBus, rootStore, dialogDelegate, observableScreen } = screen;
    // Comes before the translate delegate, which is given this delegate's `reset`. In the other
    // order the field would still be undefined when `reset` is read from it.
    this.explainDelegate = new ChatAIGetExplainAndExamDelegate(
      new ChatAIDelegate({ eventBus, dialogDelegate, rootStore }),
      observableScreen.aiExplainItem,
    );
    // Other dictionaries open over this screen, which stays.
    this.translateDelegate = new TranslateLightBoxDelegate(screen, observableScreen, () => {}, {
      source: "advTranslate",
      onReset: this.explainDelegate.reset,
    });
    this.promptDelegate = new DictionaryPromptDelegate(screen);
  }

  get autoPronunciation(): boolean {
    return this.screen.rootStore.userStore.settings.autoPronunciation;
  }

  /** Call it once when the screen opens. From then on every word that is found gets a picture. */
  readonly prepare = (text = ""): void => {
    // Set up before the search below, so that it is in place when the first result arrives.
    this.screen.observer.reaction(
      () => this.screen.observableScreen.dictionaryState.dictionary,
      (document) => {
        // A picture that comes with the entry wins over a search for one. When the dictionary is
        // emptied, neither branch runs.
        if (document?.image) this.translateDelegate.setSelectImg(document.image);
        else if (document)
          this.translateDelegate.fetchImagesOnTheInternet(this.screen.observableScreen.searchedText, true);
      },
    );
    this.setSearchInputAndSubmit(text);
    this.translateDelegate.prepare();
  };

  readonly onChangeText = async (text: string): Promise<void> => {
    // Stored before the wait below, since the check after it compares `searchInput` with this
    // call's text.
    this.translateDelegate.setSearchInput(text);
    const { observableScreen } = this.screen;
    if (!text.trim()) {
      this.loadHistorySearch();
      return;
    }
    // Old searches do not fit the new text and go at once, while completions stay until newer ones
    // replace them. The first item is enough to tell, as a list is filled with one type.
    if (observableScreen.suggestListState.suggestList[0]?.type === "history") this.hideSuggestions();
    // The field may change during the wait. If "um" was asked for and "umb" has been typed since,
    // the answer for "um" no longer matches `searchInput` and is dropped.
    const texts = await fetchSuggestions(this.screen, text);
    // Suggestions that come after the text was searched would hide its result, or its failure.
    const isCurrent = observableScreen.searchInput === text && observableScreen.searchedText !== text.trim();
    // After a failure the lines of before still help.
    if (texts && isCurrent) this.showSuggestions([...new Set(texts)]);
  };

  readonly loadHistorySearch = (): void => {
    const { history } = this.screen.rootStore.historySearchStore;
    if (history.length > 0) this.showSuggestions(history.slice(0, SHOWN_HISTORY), "history");
    else this.hideSuggestions();
  };

  readonly onFocus = (): void => {
    if (!this.screen.observableScreen.searchInput.trim()) this.loadHistorySearch();
  };

  /**
   * The default covers only a call without an argument; an empty text or mere spaces stop at the
   * check and leave everything as it was.
   */
  readonly setSearchInputAndSubmit = (text = this.screen.observableScreen.searchInput): void => {
    const wanted = text.trim();
    if (!wanted) return;
    this.hideSuggestions();
    // The field gets the trimmed text too, so " bus " becomes "bus" and field, search and history
    // agree.
    this.translateDelegate.setSearchInput(wanted);
    this.translateDelegate.submit(wanted);
    this.screen.eventBus.publish(createAction(ActionType.HISTORY__SEARCH, { text: wanted }));
  };

  /** Searches a word of the result in its turn. */
  readonly reSearch = (text: string): void => {
    // A touch on the word that is already shown neither searches again nor publishes another
    // history event.
    if (!compareText(text, this.screen.observableScreen.searchedText)) this.setSearchInputAndSubmit(text);
  };

  readonly clearDic = (): void => {
    this.translateDelegate.clear();
    this.loadHistorySearch();
  };

  private showSuggestions(texts: readonly string[], type?: "history"): void {
    // One action for both fields, so no observer sees the new lines with the old flag. It is also
    // needed because `onChangeText` gets here after an `await`, outside any action. An empty list
    // hides itself.
    runInAction(() => {
      const { suggestListState } = this.screen.observableScreen;
      suggestListState.suggestList = texts.map((text) => new ObservableSuggestItem(type, text));
      suggestListState.showSuggest = texts.length > 0;
    });
  }

  /**
   * Only the flag changes. The lines stay in `suggestList`, so a later check of its first item may
   * still find a hidden history.
   */
  private hideSuggestions(): void {
    runInAction(() => {
      this.screen.observableScreen.suggestListState.showSuggest = false;
    });
  }
}
