import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DocumentDelegate } from "../documents/DocumentDelegate";
import { getLookupLanguages } from "../getLookupLanguages";
import type { DictionaryActions } from "../sheet/DictionaryActions";
import { createSpeakText } from "../sound/createSpeakText";
import type { SpeakText } from "../sound/SpeakText";
import type { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import type { TranslateScreenDelegate } from "./TranslateScreenDelegate";

export interface TranslateHost {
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
  /** Slang that answers an earlier search is dropped. */
  private search = 0;

  constructor(
    private readonly model: ObservableTranslateLightBox,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly speakDelegate: SpeakDelegate,
    private readonly translateScreenDelegate: TranslateScreenDelegate,
    private readonly translateFullDelegate: TranslateFullDelegate,
    private readonly documentDelegate: DocumentDelegate,
    readonly close: () => void,
    private readonly host: TranslateHost = { source: "translate" },
  ) {
    const { activeBookDelegate, setSelectImg, checkAdded } = translateScreenDelegate;
    this.speakText = createSpeakText(speakDelegate);
    this.setSelectImg = setSelectImg;
    this.definitionDelegate = translateScreenDelegate.definitionDelegate;
    this.fetchImagesOnTheInternet = translateScreenDelegate.fetchImagesOnTheInternet;
    this.checkAdded = checkAdded;
    this.openSelectActiveBook = activeBookDelegate.openSelectActiveBook;
  }

  get languages(): readonly [string, string] {
    const { from, to } = this.model;
    return getLookupLanguages(this.stores, from, to);
  }

  readonly prepare = (text = ""): void => {
    if (text) this.submit(text);
    this.translateScreenDelegate.prepare();
  };

  readonly setSearchInput = (text: string): void =>
    runInAction(() => {
      this.model.searchInput = text;
    });

  readonly submit = (text = this.model.searchInput): void => {
    const wanted = text.trim();
    if (!wanted) return;
    this.reset(wanted);
    this.translateScreenDelegate.setSearchInputAndSubmit(wanted);
    // The dictionaries know English words only.
    if (this.languages[0] === "en") this.fetchMoreInfo(wanted);
  };

  /** Empties the search field and the result. */
  readonly clear = (): void => {
    this.reset("");
    this.translateScreenDelegate.clear();
  };

  /** What was translated is translated anew. */
  readonly setLanguages = (from: string, to: string): void => {
    runInAction(() => {
      this.model.from = from;
      this.model.to = to;
    });
    this.submit();
  };

  /** The translation becomes the text to translate. */
  readonly swapLanguages = (): void => {
    const [from, to] = this.languages;
    const { translates } = this.model.translateFullListState;
    if (translates?.text) this.setSearchInput(translates.text);
    this.setLanguages(to, from);
  };

  readonly addWord: DictionaryActions["addWord"] = (record) =>
    this.translateScreenDelegate.addWord(record, this.host.source);

  readonly goToListOnlineTranslate = (): void => this.open(ScreenName.WEB_DICTIONARY_SCREEN);
  readonly goToWordHunt = (): void => this.open(ScreenName.WORD_HUNT_SCREEN);
  readonly stopSound = (): void => this.speakDelegate.stop();

  private reset(searchedText: string): void {
    this.search++;
    this.documentDelegate.clear();
    this.host.onReset?.();
    runInAction(() => {
      this.model.searchedText = searchedText;
    });
  }

  private fetchMoreInfo(text: string): void {
    this.documentDelegate.fetchMoreInfo(text);
    const { search } = this;
    const { translateFullListState: state } = this.model;
    const show = (slang: typeof state.slang, isLoading = false) => {
      if (search !== this.search) return;
      runInAction(() => {
        state.slang = slang;
        state.isSlangLoading = isLoading;
      });
    };
    show(null, true);
    this.translateFullDelegate.slangApi(text, {
      onSucceeded: ({ data }) => show(typeof data === "object" ? data : null),
      onFailed: () => show(null),
    });
  }

  private open(name: ScreenName.WEB_DICTIONARY_SCREEN | ScreenName.WORD_HUNT_SCREEN): void {
    this.close();
    this.navigatorDelegate.push(name, { text: this.model.searchedText });
  }
}
