import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsFor } from "@/ui-framework/containers/ScreenParams";
import { showToast } from "@/ui-framework/messages/messages";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { DocumentDelegate } from "../documents/DocumentDelegate";
import { getLookupLanguages } from "../getLookupLanguages";
import { createSpeakText } from "../sound/createSpeakText";
import type { SpeakText } from "../sound/SpeakText";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import type { DefinitionFields, TranslateScreenDelegate } from "../translate/TranslateScreenDelegate";
import type { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import type { PopupRequest } from "./PopupRequest";
import { placePopup } from "./placePopup";

export interface PopupHost {
  /** Hides the card where the reader draws it. */
  closePopup?(): void;
  /** Where look-ups come from, for the statistics and as the source of saved words. */
  getSource: string;
}

/** The screens that say more about a text. */
type TextScreenName =
  | ScreenName.AI_IDIOM_SCREEN
  | ScreenName.AI_EXPLAIN_SCREEN
  | ScreenName.WORD_HUNT_SCREEN
  | ScreenName.WEB_DICTIONARY_SCREEN;

/** Looks up what the learner taps in a text, on a card over it. */
export class PopupLookupDelegate {
  readonly speakText: SpeakText;

  constructor(
    private readonly observer: Observer,
    private readonly model: ObservablePopupLookupScreen,
    private readonly translateModel: ObservableTranslateScreen,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly speakDelegate: SpeakDelegate,
    private readonly translateScreenDelegate: TranslateScreenDelegate,
    private readonly translateFullDelegate: TranslateFullDelegate,
    private readonly documentDelegate: DocumentDelegate,
    private readonly host: PopupHost,
  ) {
    this.speakText = createSpeakText(speakDelegate);
  }

  /** Call it once when the reader opens, before `setUp`. */
  readonly prepareAndSearch = (): void => this.translateScreenDelegate.prepare();

  /** From then on the card shows what the translation brings. */
  readonly setUp = (): void => {
    const { translateFullListState } = this.translateModel;
    this.observer.reaction(
      () => translateFullListState.translates,
      (translates) => {
        if (!translates || !this.model.args) return;
        const isFirst = this.model.loading;
        runInAction(() => {
          this.model.translates = translates;
          this.model.loading = false;
        });
        if (isFirst && this.model.args.autoPronunciation) this.synthesizeAndSpeak();
      },
    );
    this.observer.reaction(
      () => translateFullListState.translateState,
      (state) => {
        // The card says what went wrong, and still has what the dictionary knows.
        if (state === ActivityState.ERROR)
          runInAction(() => {
            this.model.loading = false;
          });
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
    const hasFailed = this.translateModel.translateFullListState.translateState === ActivityState.ERROR;
    if (!wanted || (wanted === model.text && !hasFailed)) return;
    RemoteLogger.logEvent("kest_look_up_word", {
      text,
      language: this.language,
      source: this.host.getSource,
    });
    runInAction(() => {
      model.text = wanted;
      model.loading = true;
      model.translates = null;
      model.translateState = false;
      model.indexSelectedDef = 0;
    });
    this.translateScreenDelegate.setSearchInputAndSubmit(text.trim());
    this.documentDelegate.getMoreInfo(text.trim());
  };

  /** Closes the card. */
  readonly clearData = (flag = false): void => {
    const { args } = this.model;
    this.stopSound();
    this.documentDelegate.clear();
    runInAction(() => {
      this.model.args = null;
      this.model.text = "";
      this.model.loading = true;
      this.model.translates = null;
      this.model.showDictionaryFull = false;
      this.model.showEditSubFull = false;
      this.translateModel.searchInput = "";
    });
    args?.hidePopupView?.(flag);
  };

  readonly selectDef = (index: number): void => {
    runInAction(() => {
      this.model.indexSelectedDef = index;
      this.model.translateState = false;
    });
  };

  readonly showTranslateWord = (): void => this.showDefinitions(true);
  readonly showEngMean = (): void => this.showDefinitions(false);

  /** Turns the selected definition to its translation, and back. */
  readonly translateDefinition = (): void => {
    const { selectedDef, translateState } = this.model;
    if (!selectedDef || selectedDef.isNative || this.nativeLanguage === "en") return;
    runInAction(() => {
      this.model.translateState = !translateState;
    });
    if (!translateState) this.translateDefAction([selectedDef.definition]);
  };

  /** Translates English texts for the card, one after the other, unless they are known. */
  readonly translateDefAction = (texts: readonly string[], start = 0): void => {
    const native = this.nativeLanguage;
    const index = texts.findIndex((text, at) => at >= start && text && !this.getTranslatedDef(text));
    const text = texts[index];
    if (text === undefined || native === "en") return;
    const next = () => this.translateDefAction(texts, index + 1);
    this.translateFullDelegate.translate(text, "en", native, {
      onTranslateSucceeded: (found) => {
        runInAction(() =>
          this.model.transTextCache.set(`${native}:${text}`, (found.text ?? "").normalize("NFC")),
        );
        next();
      },
      onTranslateFailed: next,
    });
  };

  readonly getTranslatedDef = (text: string): string | undefined =>
    this.model.transTextCache.get(`${this.nativeLanguage}:${text}`);

  readonly checkAdded = (text: string, definition = ""): boolean =>
    this.translateScreenDelegate.activeBookDelegate.checkAdded(text, definition);

  readonly openSelectActiveBook = (): void =>
    this.translateScreenDelegate.activeBookDelegate.openSelectActiveBook();

  /** Saves the selected definition, or the translation of a passage; true when it is in the word book. */
  readonly onClickAddItem = (): Promise<boolean> => {
    const { selectedDef, translateState, translateText, args } = this.model;
    const translated =
      selectedDef && translateState ? this.getTranslatedDef(selectedDef.definition) : undefined;
    const definition = args?.lookUp ? translated || selectedDef?.definition || translateText : translateText;
    const example = args?.context || selectedDef?.example;
    const fields = args?.origin && { ...args.origin, pos: selectedDef?.type || undefined };
    return this.addWord(definition, example, this.model.headWord, fields);
  };

  /** Saves what the learner wrote. */
  readonly addWord = (
    definition: string,
    example = "",
    term?: string,
    fields?: DefinitionFields,
  ): Promise<boolean> =>
    this.translateScreenDelegate.addWord(definition.trim(), example, this.host.getSource, term, fields);

  readonly onAddSubEdit = ({ definition }: { definition: string }): Promise<boolean> => {
    const { args, selectedDef } = this.model;
    return this.addWord(
      definition,
      args?.origin ? args.context : selectedDef?.example,
      undefined,
      args?.origin,
    );
  };

  readonly showDictionaryFull = (): void => {
    const { args, text } = this.model;
    if (args?.showFullTrans) {
      args.showFullTrans(text);
      this.host.closePopup?.();
    } else if (get("goFullTransInLookup")) {
      this.host.closePopup?.();
      this.navigateToTranslateScreen();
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

  readonly navigateToTranslateScreen = (): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.TRANSLATE_SCREEN,
      { text: this.model.text },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );

  /** Opens the explanation of the text in its sentence, or with `isIdiom` that of its idioms. */
  readonly goAiExplain = (isIdiom = false): void => {
    const { text, args } = this.model;
    const name = isIdiom ? ScreenName.AI_IDIOM_SCREEN : ScreenName.AI_EXPLAIN_SCREEN;
    // A passage is shown as it was written.
    const shown = (isIdiom && args?.text.trim()) || text;
    this.open(name, { text: shown, context: args?.context || shown });
  };

  readonly gotoWordhunt = (): void => this.open(ScreenName.WORD_HUNT_SCREEN, { text: this.model.text });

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

  readonly getImagesOnTheInternet = (text: string, selectsFirst?: boolean): void =>
    this.translateScreenDelegate.getImagesOnTheInternet(text, selectsFirst);

  readonly setSelectImg = (address: string): void => this.translateScreenDelegate.setSelectImg(address);

  /** That of the text, which is the one that is learned unless its reader says otherwise, and the learner's own. */
  get languages(): readonly [string, string] {
    return getLookupLanguages(this.stores, this.translateModel.from, this.translateModel.to);
  }

  private get language(): string {
    return this.languages[0];
  }

  private get nativeLanguage(): string {
    return this.languages[1];
  }

  private open(name: TextScreenName, passedProps: ParamsFor<TextScreenName>): void {
    if (this.model.isGlobal) {
      // Over the sheet that the text may stand in, which would cover a pushed screen.
      this.host.closePopup?.();
      this.navigatorDelegate.showModal(name, passedProps);
    } else this.navigatorDelegate.push(name, passedProps);
  }

  private showDefinitions(isTranslated: boolean): void {
    runInAction(() => {
      this.model.isTranslated = isTranslated;
    });
    this.selectDef(0);
  }

  private setShown(part: "showDictionaryFull" | "showEditSubFull" | "copy", isShown: boolean): void {
    runInAction(() => {
      this.model[part] = isShown;
    });
  }
}
