import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { compareText } from "@/core/text/compareText";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ParamsFor } from "@/ui-framework/containers/ScreenParams";
import { showToast } from "@/ui-framework/messages/messages";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import { getLookupLanguages } from "../getLookupLanguages";
import { findPhrase } from "../sentence/findPhrase";
import { loadWordMap } from "../sentence/loadWordMap";
import { locateWord } from "../sentence/locateWord";
import type { DictionaryActions } from "../sheet/DictionaryTabProps";
import { createSpeakText, type SpeakText } from "../sound/createSpeakText";
import { toLoggedText } from "../toLoggedText";
import type { DefinitionToSave } from "../translate/DefinitionToSave";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { TranslateScreenDelegate } from "../translate/TranslateScreenDelegate";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import type { PopupRequest } from "./PopupRequest";
import { placePopup } from "./placeCard";

/** Where a reader keeps its card. */
export interface PopupModels {
  popup: ObservablePopupLookupScreen;
  translate: ObservableTranslateScreen;
}

export interface PopupHost {
  /** Hides the card where the reader draws it. */
  closePopup(): void;
  /** Where look-ups come from, for the statistics and as the source of saved words. */
  getSource: string;
}

/** The screens that say more about a text. */
type TextScreenName =
  | ScreenName.AI_IDIOM_SCREEN
  | ScreenName.AI_EXPLAIN_SCREEN
  | ScreenName.WORD_HUNT_SCREEN
  | ScreenName.WEB_DICTIONARY_SCREEN;

/** Milliseconds in which the card waits for the translator before it shows what the dictionary's server knows. */
const PATIENCE = 500;
/** In which a better answer may still take the place of the first: nobody has read that one yet. */
const GLANCE = 1000;

/** Looks up what the learner taps in a text, on a card over it. */
export class PopupLookupDelegate implements DictionaryActions {
  readonly speakText: SpeakText;
  private readonly model: ObservablePopupLookupScreen;
  private readonly translateModel: ObservableTranslateScreen;
  private readonly speakDelegate: SpeakDelegate;
  readonly translateScreenDelegate: TranslateScreenDelegate;
  private readonly translateFullDelegate: TranslateFullDelegate;
  private readonly documentDelegate: DocumentDelegate;
  private patience: ReturnType<typeof setTimeout> | undefined;
  /** The text that was asked for, with the sentence around it. */
  private asked = "";
  /** Runs from the moment at which the card shows a meaning, which may itself come late. */
  private reading: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly screen: ScreenTools,
    { popup, translate }: PopupModels,
    private readonly host: PopupHost,
  ) {
    this.model = popup;
    this.translateModel = translate;
    this.speakDelegate = new SpeakDelegate(screen.rootStore);
    this.translateScreenDelegate = new TranslateScreenDelegate(screen, translate);
    this.translateFullDelegate = new TranslateFullDelegate(screen);
    this.documentDelegate = new DocumentDelegate(screen, popup);
    this.speakText = createSpeakText(this.speakDelegate);
  }

  /** Call it once when the reader opens. A look-up under way goes first: listing large word books takes time. */
  readonly prepareAndSearch = (): void => {
    const { model } = this;
    const { activeBookDelegate, prepare } = this.translateScreenDelegate;
    if (model.args) activeBookDelegate.keepLastBook();
    this.screen.observer.when(
      () => !model.args || !model.loading || model.hasWaited || Boolean(model.selectedDef),
      prepare,
    );
  };

  /** From then on the card shows what the translation brings. */
  readonly setUp = (): void => {
    const { model } = this;
    const { translateFullListState: state } = this.translateModel;
    this.screen.observer.reaction(
      () => ({
        translates: state.translates,
        hasFailed: state.translateState === ActivityState.ERROR,
        surroundings: model.surroundings,
        hasWaited: model.hasWaited,
      }),
      ({ translates, hasFailed, surroundings, hasWaited }) => {
        // After a failure the card says what went wrong, and still has what the dictionary knows.
        if (!model.args || !(surroundings || hasWaited) || !(translates || hasFailed)) return;
        if (translates && this.findPhrase(translates.phrases)) return;
        // The word is known already.
        if (model.isPhrase && !translates?.text) {
          this.lookUp(model.word);
          return;
        }
        runInAction(() => {
          model.translates = translates;
          model.loading = false;
        });
      },
    );
    this.screen.observer.reaction(
      () => model.translates !== null || model.selectedDef !== undefined,
      (isFound) => {
        if (isFound && model.args?.autoPronunciation) this.synthesizeAndSpeak();
      },
    );
    this.screen.observer.reaction(
      () => model.selectedDef !== undefined,
      (isShown) => {
        clearTimeout(this.reading);
        if (isShown) this.reading = setTimeout(() => this.hold(), GLANCE);
      },
    );
  };

  /** For the same text the card only moves. */
  readonly showPopup = (request: PopupRequest | null | undefined, text: string): void => {
    if (!request) return;
    runInAction(() => {
      this.model.args = placePopup(request);
      this.model.copy = false;
    });
    // A tapped word may bring the comma behind it.
    this.translate((request.lookUp && removeSpecialCharacters(text)) || text);
  };

  readonly translate = (text: string): void => {
    const { model } = this;
    const wanted = text.toLowerCase().trim();
    const { context = "", start } = model.args ?? {};
    const asked = JSON.stringify([wanted, context, start]);
    const hasFailed = [this.translateModel.translateFullListState, model.dictionaryState].some(
      ({ translateState }) => translateState === ActivityState.ERROR,
    );
    const isKnown = wanted === model.text && !hasFailed;
    if (!wanted || (isKnown && asked === this.asked)) return;
    this.asked = asked;
    if (isKnown) {
      // The same word in another sentence.
      runInAction(() => {
        model.phrase = undefined;
        model.held = undefined;
      });
      void this.readSentence(asked);
      return;
    }
    RemoteLogger.logEvent("kest_look_up_word", {
      text: toLoggedText(text),
      language: this.language,
      source: this.host.getSource,
    });
    runInAction(() => {
      model.word = wanted;
      model.phrase = undefined;
      model.surroundings = undefined;
    });
    void this.readSentence(asked);
    this.lookUp(text);
  };

  /** Turns the card from the phrase to the tapped word alone, and back. */
  readonly switchPhrase = (): void => {
    const { phrase, isPhrase, word } = this.model;
    if (phrase) this.lookUp(isPhrase ? word : phrase.phrase, !isPhrase);
  };

  private lookUp(text: string, isPhrase = false): void {
    const { model } = this;
    runInAction(() => {
      this.forget();
      model.text = text.toLowerCase().trim();
      model.isPhrase = isPhrase;
      model.isDictionaryOnDevice = this.documentDelegate.isOnDevice;
      model.isReversed = this.translateScreenDelegate.isReversed;
    });
    this.patience = setTimeout(
      () =>
        runInAction(() => {
          model.hasWaited = true;
        }),
      PATIENCE,
    );
    this.translateScreenDelegate.setSearchInputAndSubmit(text.trim());
    // The dictionaries know English words only.
    if (this.language === "en" && model.args?.lookUp) this.documentDelegate.fetchMoreInfo(text.trim());
  }

  /** Asks once more after a failure. */
  readonly retry = (): void => this.lookUp(this.translateModel.searchInput, this.model.isPhrase);

  /** Closes the card. */
  readonly clearData = (flag = false): void => {
    const { args } = this.model;
    this.stopSound();
    runInAction(() => {
      this.forget();
      this.model.args = null;
      this.model.showDictionaryFull = false;
      this.model.showEditSubFull = false;
    });
    args?.hidePopupView?.(flag);
  };

  readonly selectDef = (index: number): void => {
    runInAction(() => {
      this.model.held = this.model.shownDefinitions[index];
      this.model.translateState = false;
    });
  };

  readonly showTranslateWord = (): void => this.showDefinitions(true);
  readonly showEngMean = (): void => this.showDefinitions(false);

  /** The selected definition is in a language that is not the learner's own. */
  get canTranslateDefinition(): boolean {
    const { selectedDef } = this.model;
    return selectedDef !== undefined && !selectedDef.isNative && this.language !== this.nativeLanguage;
  }

  /** How far the translation of the selected definition is, once the learner has asked for it. */
  get definitionTranslation(): { text?: string; state?: "loading" | "offline" | "failed" } {
    const { selectedDef, translateState, transTextCache, transTextStates } = this.model;
    if (!selectedDef || !translateState) return {};
    const key = this.getCacheKey(selectedDef.definition);
    return { text: transTextCache.get(key), state: transTextStates.get(key) };
  }

  /** What the card shows as the meaning, and saves. */
  get meaning(): string {
    const { args, selectedDef, translateText } = this.model;
    return args?.lookUp ? (this.definitionTranslation.text ?? selectedDef?.definition ?? "") : translateText;
  }

  get isAdded(): boolean {
    return this.checkAdded(this.model.headWord ?? this.translateModel.searchInput, this.meaning);
  }

  /** Turns the selected definition to its translation, and back; after a failure it tries again. */
  readonly translateDefinition = (): void => {
    const { selectedDef } = this.model;
    if (!selectedDef || !this.canTranslateDefinition) return;
    const { text, state } = this.definitionTranslation;
    if (state === "loading") return;
    this.hold();
    runInAction(() => {
      this.model.translateState = text === undefined;
    });
    this.translateDefAction([selectedDef.definition]);
  };

  /** Translates definitions for the card, one after the other, unless they are known. */
  readonly translateDefAction = async (texts: readonly string[]): Promise<void> => {
    const { transTextCache, transTextStates } = this.model;
    const [from, to] = this.languages;
    if (from === to) return;
    for (const text of texts) {
      if (!text || this.getTranslatedDef(text)) continue;
      const key = this.getCacheKey(text);
      runInAction(() => transTextStates.set(key, "loading"));
      const found = await this.translateFullDelegate.translate(text, from, to).catch(() => undefined);
      const translation = found?.text ?? "";
      runInAction(() => {
        if (translation && !compareText(translation, text)) {
          transTextCache.set(key, translation.normalize("NFC"));
          transTextStates.delete(key);
        } else transTextStates.set(key, this.translateFullDelegate.isConnected ? "failed" : "offline");
      });
    }
  };

  readonly getTranslatedDef = (text: string): string | undefined =>
    this.model.transTextCache.get(this.getCacheKey(text));

  readonly checkAdded = (text: string, definition = ""): boolean =>
    this.translateScreenDelegate.checkAdded(text, definition);

  readonly openSelectActiveBook = (): void =>
    this.translateScreenDelegate.activeBookDelegate.openSelectActiveBook();

  /** Saves the selected definition, or the translation of a passage; true when it is in the word book. */
  readonly onClickAddItem = (): Promise<boolean> => {
    const { selectedDef, args } = this.model;
    const definition = this.meaning;
    this.hold();
    const example = args?.context || selectedDef?.example;
    const pos = args?.lookUp ? selectedDef?.type : undefined;
    const { headWord: term } = this.model;
    const { isNative, note } = selectedDef ?? {};
    return this.addWord({
      ...args?.origin,
      term,
      definition,
      note: isNative ? note : undefined,
      example,
      pos,
      pronunciation: this.phonetic,
    });
  };

  /** How the word sounds with the meaning that is shown: "live" is a verb, and an adjective. */
  get phonetic(): string {
    const { selectedDef, text } = this.model;
    const isHeadWord = selectedDef?.headWord !== undefined && compareText(selectedDef.headWord, text);
    return (isHeadWord && selectedDef.pronunciation) || this.translateModel.txtPhonetic;
  }

  readonly addWord = (record: DefinitionToSave): Promise<boolean> =>
    this.translateScreenDelegate.addWord(record, this.host.getSource);

  readonly onAddSubEdit = ({ definition }: { definition: string }): Promise<boolean> => {
    const { args, selectedDef } = this.model;
    const example = args?.origin ? args.context : selectedDef?.example;
    return this.addWord({ ...args?.origin, term: this.model.headWord, definition, example });
  };

  /** The card of a word lacks its translation, because of a failure. */
  get isTranslationMissing(): boolean {
    const { args, translateDefinitions } = this.model;
    const { translateState } = this.translateModel.translateFullListState;
    return (
      Boolean(args?.lookUp) && translateState === ActivityState.ERROR && translateDefinitions.length === 0
    );
  }

  get isOffline(): boolean {
    return !this.translateFullDelegate.isConnected;
  }

  /** Opens the downloads when only they can explain the word: offline, without a dictionary. */
  get getDictionary(): (() => void) | undefined {
    const isUseless = !this.isOffline || !this.model.args?.lookUp || this.language !== "en";
    if (isUseless || this.translateFullDelegate.hasDictionary(...this.languages)) return undefined;
    const { navigatorDelegate } = this.screen;
    return () =>
      this.leadOn(
        () => navigatorDelegate.showModal(ScreenName.OFFLINE_DICTIONARY_SCREEN),
        () => navigatorDelegate.push(ScreenName.OFFLINE_DICTIONARY_SCREEN),
      );
  }

  readonly showDictionaryFull = (): void => {
    const { args, text } = this.model;
    if (args?.showFullTrans) {
      args.showFullTrans(text);
      this.host.closePopup();
    } else if (get("goFullTransInLookup")) {
      this.host.closePopup();
      this.openTranslator(text);
    } else {
      this.setShown("showDictionaryFull", true);
    }
  };

  readonly hideDictionaryFull = (): void => this.setShown("showDictionaryFull", false);
  readonly showEditSubFull = (): void => this.setShown("showEditSubFull", true);
  readonly hideEditSubFull = (): void => this.setShown("showEditSubFull", false);

  readonly copyText = (): void => {
    clipboard.setText(this.model.translateText).then(
      () => {
        this.setShown("copy", true);
        showToast(strings.copied);
      },
      (failure) => reportFailure(failure, "clipboard"),
    );
  };

  readonly navigateToTranslateScreen = (): void => this.openTranslator(this.translateModel.searchInput);

  /** Opens the explanation of the text in its sentence, or with `isIdiom` that of its idioms. */
  readonly goAiExplain = (isIdiom = false): void => {
    const { text, args } = this.model;
    const name = isIdiom ? ScreenName.AI_IDIOM_SCREEN : ScreenName.AI_EXPLAIN_SCREEN;
    // A passage is shown as it was written.
    const shown = (isIdiom && args?.text.trim()) || text;
    this.open(name, { text: shown, context: args?.context || shown });
  };

  /** The card that stands over any screen offers no word hunt. */
  get goToWordHunt(): (() => void) | undefined {
    if (this.model.isGlobal) return undefined;
    return () => this.open(ScreenName.WORD_HUNT_SCREEN, { text: this.model.text });
  }

  readonly goToListOnlineTranslate = (): void =>
    this.open(ScreenName.WEB_DICTIONARY_SCREEN, { text: this.model.text });

  readonly synthesizeAndSpeak = (done?: () => void): void => {
    const setState = (state: ActivityState) => () =>
      runInAction(() => {
        this.model.speakState = state;
      });
    const end = () => {
      setState(ActivityState.INACTIVE)();
      done?.();
    };
    setState(ActivityState.ACTIVE)();
    this.speakText(this.model.text, this.language, end);
  };

  readonly stopSound = (): void => this.speakDelegate.stop();

  get definitionDelegate() {
    return this.translateScreenDelegate.definitionDelegate;
  }

  readonly setSelectImg = (address: string): void => this.translateScreenDelegate.setSelectImg(address);

  /** That of the text, which is the one that is learned unless its reader says otherwise, and the learner's own. */
  get languages(): readonly [string, string] {
    return getLookupLanguages(this.screen.rootStore, this.translateModel.from, this.translateModel.to);
  }

  private get language(): string {
    return this.languages[0];
  }

  private get nativeLanguage(): string {
    return this.languages[1];
  }

  private open(name: TextScreenName, passedProps: ParamsFor<TextScreenName>): void {
    this.leadOn(
      () => this.screen.navigatorDelegate.showModal(name, passedProps),
      () => this.screen.navigatorDelegate.push(name, passedProps),
    );
  }

  private leadOn(showModal: () => void, push: () => void): void {
    if (this.model.isGlobal) {
      // Over the sheet that the text may stand in, which would cover a pushed screen.
      this.host.closePopup();
      showModal();
    } else push();
  }

  private openTranslator(text: string): void {
    const { from, to } = this.translateModel;
    this.screen.navigatorDelegate.showLightBox(ScreenName.TRANSLATE_SCREEN, { text, from, to });
  }

  /** The meaning depends on the sentence. `asked` tells whether the card is still about this word. */
  private async readSentence(asked: string): Promise<void> {
    const { word, args } = this.model;
    const isWord = args?.lookUp && args.context && this.language === "en";
    const [place, map] = isWord
      ? await Promise.all([locateWord(word, args.context ?? "", args.start), loadWordMap()])
      : [];
    if (asked === this.asked)
      runInAction(() => {
        this.model.surroundings = { place, map };
      });
  }

  /** Looks up the phrase that the tapped word belongs to, unless the learner already reads what the word means. */
  private findPhrase(phrases: readonly string[]): boolean {
    const { model } = this;
    const { place, text, word, phrase: known, held } = model;
    if (known || !place || text !== word) return false;
    const phrase = findPhrase(place, phrases);
    if (!phrase || phrase.phrase.toLowerCase() === word) return false;
    runInAction(() => {
      model.phrase = phrase;
    });
    if (held) return false;
    this.lookUp(phrase.phrase, true);
    return true;
  }

  private showDefinitions(isTranslated: boolean): void {
    runInAction(() => {
      this.model.isTranslated = isTranslated;
      this.model.held = undefined;
      this.selectDef(0);
    });
  }

  private hold(): void {
    runInAction(() => {
      this.model.held = this.model.selectedDef;
    });
  }

  private forget(): void {
    const { model } = this;
    clearTimeout(this.patience);
    this.documentDelegate.clear();
    this.translateScreenDelegate.clear();
    model.text = "";
    model.loading = true;
    model.hasWaited = false;
    model.translates = null;
    model.translateState = false;
    model.held = undefined;
  }

  private getCacheKey(text: string): string {
    return `${this.nativeLanguage}:${text}`;
  }

  private setShown(part: "showDictionaryFull" | "showEditSubFull" | "copy", isShown: boolean): void {
    runInAction(() => {
      this.model[part] = isShown;
    });
  }
}
