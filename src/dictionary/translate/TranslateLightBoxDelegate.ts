/*
 * Holds the state of the translator and the delegate that drives it. A submitted text is trimmed,
 * clears what the search before it left, and goes to the shared translate delegate; when the
 * source language is English, the dictionary document and the slang are requested beside it. Slang
 * and translation are written into one observable model, which the views draw. `searchInput`
 * follows the typing, while `searchedText` changes only on a reset and tells what the result is
 * about.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import { ObservableDictionaryState, ObservableFamilyState } from "../documents/ObservableLookupState";
import { getLookupLanguages } from "../getLookupLanguages";
import type { DictionaryActions } from "../sheet/DictionaryTabProps";
import { createSpeakText, type SpeakText } from "../sound/createSpeakText";
import { ObservableTranslateScreen } from "./ObservableTranslateScreen";
import { TranslateScreenDelegate } from "./TranslateScreenDelegate";

/** A translation with all that the dictionary says of the text. */
export class ObservableTranslateLightBox extends ObservableTranslateScreen {
  /** What the result is about, while the search field may hold something else already. */
  @observable accessor searchedText = "";
  readonly dictionaryState = new ObservableDictionaryState();
  readonly familyState = new ObservableFamilyState();
}

interface TranslateHost {
  /** Tells the statistics where meanings are saved. */
  source: string;
  /** Called when a result gives way to another, or to none. */
  onReset?(): void;
}

/** Translates what the learner types, between any two languages. */
export class TranslateLightBoxDelegate implements DictionaryActions {
  readonly speakText: SpeakText;
  readonly definitionDelegate: DictionaryActions["definitionDelegate"];
  readonly fetchImagesOnTheInternet: TranslateScreenDelegate["fetchImagesOnTheInternet"];
  readonly setSelectImg: DictionaryActions["setSelectImg"];
  readonly checkAdded: DictionaryActions["checkAdded"];
  readonly openSelectActiveBook: DictionaryActions["openSelectActiveBook"];
  private readonly speakDelegate: SpeakDelegate;
  private readonly translateScreenDelegate: TranslateScreenDelegate;
  private readonly documentDelegate: DocumentDelegate;
  /** Slang that answers an earlier search is dropped. */
  private search = 0;

  constructor(
    private readonly screen: ScreenTools,
    private readonly model: ObservableTranslateLightBox,
    /** Hides the translator, as a screen of its own or where another screen draws it. */
    readonly close: () => void,
    private readonly host: TranslateHost = { source: "translate" },
  ) {
    // Both delegates below get the same model, so a search run through either concerns the one
    // state that the views observe.
    const translateScreenDelegate = new TranslateScreenDelegate(screen, model);
    const { activeBookDelegate, setSelectImg, checkAdded } = translateScreenDelegate;
    this.documentDelegate = new DocumentDelegate(screen, model);
    this.translateScreenDelegate = translateScreenDelegate;
    this.speakDelegate = new SpeakDelegate(screen.rootStore);
    this.speakText = createSpeakText(this.speakDelegate);
    // The shown members taken over here are arrow properties, so they keep their own `this` when a
    // view calls them through this delegate.
    this.setSelectImg = setSelectImg;
    this.definitionDelegate = translateScreenDelegate.definitionDelegate;
    this.fetchImagesOnTheInternet = translateScreenDelegate.fetchImagesOnTheInternet;
    this.checkAdded = checkAdded;
    this.openSelectActiveBook = activeBookDelegate.openSelectActiveBook;
  }

  /**
   * Source first, target second. The pair is worked out anew on each read, so it follows a change
   * of `from` or `to` without being stored.
   */
  get languages(): readonly [string, string] {
    const { from, to } = this.model;
    return getLookupLanguages(this.screen.rootStore, from, to);
  }

  /**
   * Without a text no search starts, but the word book and the phonetic table are still made ready
   * for the first one that is typed.
   */
  readonly prepare = (text = ""): void => {
    if (text) this.submit(text);
    this.translateScreenDelegate.prepare();
  };

  readonly setSearchInput = (text: string): void =>
    runInAction(() => {
      this.model.searchInput = text;
    });

  /**
   * The default is read at the moment of the call, so a bare `submit()` takes what the field holds
   * then. "  cat " is searched as "cat"; a field of spaces alone changes nothing, and the last
   * result stays.
   */
  readonly submit = (text = this.model.searchInput): void => {
    const wanted = text.trim();
    if (!wanted) return;
    // Must come before the requests: it raises the counter that the slang request remembers, and
    // sets the text that the result view draws for.
    this.reset(wanted);
    this.translateScreenDelegate.setSearchInputAndSubmit(wanted);
    // The dictionaries know English words only.
    if (this.languages[0] === "en") void this.fetchMoreInfo(wanted);
  };

  /** Empties the search field and the result. */
  readonly clear = (): void => {
    // An empty `searchedText` brings back the hint in the result view; the call after it drops
    // translations on their way and empties the field.
    this.reset("");
    this.translateScreenDelegate.clear();
  };

  /** What was translated is translated anew. */
  readonly setLanguages = (from: string, to: string): void => {
    // Both languages change in one action, so no observer sees a half-changed pair, and they must
    // be in the model before `submit` reads them.
    runInAction(() => {
      this.model.from = from;
      this.model.to = to;
    });
    // This takes the text of the search field, which may have been typed since the last search.
    // With an empty field only the languages change.
    this.submit();
  };

  /** The translation becomes the text to translate. */
  readonly swapLanguages = (): void => {
    // With "cat" translated from "en" to "vi" as "con mèo", the field becomes "con mèo" and the
    // pair "vi", "en", which is then submitted. Without a translation the text in the field stays,
    // and is looked up the other way round.
    const [from, to] = this.languages;
    const { translates } = this.model.translateFullListState;
    // Has to happen first, as `setLanguages` submits the field at once and that search resets the
    // translation read here.
    if (translates?.text) this.setSearchInput(translates.text);
    this.setLanguages(to, from);
  };

  /**
   * The host's source goes along because the translate delegate logs a saved word only when a
   * source is given.
   */
  readonly addWord: DictionaryActions["addWord"] = (record) =>
    this.translateScreenDelegate.addWord(record, this.host.source);

  readonly goToListOnlineTranslate = (): void => this.open(ScreenName.WEB_DICTIONARY_SCREEN);
  readonly goToWordHunt = (): void => this.open(ScreenName.WORD_HUNT_SCREEN);
  /**
   * Stops the same speaker that `speakText` was made from. The screens call it on unmount, so that
   * speech does not outlast them.
   */
  readonly stopSound = (): void => this.speakDelegate.stop();

  private reset(searchedText: string): void {
    this.search++;
    this.documentDelegate.clear();
    this.host.onReset?.();
    runInAction(() => {
      this.model.searchedText = searchedText;
    });
  }

  private async fetchMoreInfo(text: string): Promise<void> {
    void this.documentDelegate.fetchMoreInfo(text);
    // Remembered before waiting. If "cat" runs as search 1 and "dog" raises the counter to 2, the
    // answer for "cat" compares 1 with 2 and leaves both the slang and the loading mark of "dog"
    // alone.
    const { search } = this;
    const { translateFullListState: state } = this.model;
    const show = (slang: typeof state.slang, isLoading = false) => {
      if (search !== this.search) return;
      runInAction(() => {
        state.slang = slang;
        state.isSlangLoading = isLoading;
      });
    };
    // The translate call in `submit` has already reset this state before its first wait, so the
    // loading mark set here comes after that reset.
    show(null, true);
    // A failed request counts as no answer, so the last `show` still runs and ends the loading.
    const answer = await this.screen.eventBus
      .request(ActionType.FULL__SLANG, { text })
      .catch(() => undefined);
    const slang = answer?.data.data;
    // An answer that is a string or is missing becomes null. A null answer passes the check, as
    // its type is "object" too, and ends the same way.
    show(typeof slang === "object" ? slang : null);
  }

  private open(name: ScreenName.WEB_DICTIONARY_SCREEN | ScreenName.WORD_HUNT_SCREEN): void {
    this.close();
    // Hands over the text of the result, not what has been typed since.
    this.screen.navigatorDelegate.push(name, { text: this.model.searchedText });
  }
}
