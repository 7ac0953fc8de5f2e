import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { toFieldText } from "@/database/extra-fields/toFieldText";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { getLookupLanguages } from "../getLookupLanguages";
import { getPhoneticSimpleAction } from "../phonetics/getPhoneticSimpleAction";
import { DefinitionSheetDelegate } from "../sheet/DefinitionSheetDelegate";
import { toLoggedText } from "../toLoggedText";
import type { FullTranslation } from "../translation/FullTranslation";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import { ActiveBookDelegate } from "./ActiveBookDelegate";
import { convertToObservableTranslates } from "./convertToObservableTranslates";
import { type DefinitionToSave, writeDefinition } from "./DefinitionToSave";
import type { ObservableTranslateScreen } from "./ObservableTranslateScreen";

/** Translates the text of a screen, and saves the meaning that the learner picks. */
export class TranslateScreenDelegate {
  readonly activeBookDelegate: ActiveBookDelegate;
  readonly definitionDelegate: DefinitionSheetDelegate;
  private readonly translateFullDelegate: TranslateFullDelegate;
  private readonly converter = new VocabularyTextConverter();
  /** Only the answers to the newest request are shown. */
  private requests = 0;
  private text = "";
  /** The search for the pictures of the newest request, which may be asked for twice. */
  private pictures?: { request: number; found: Promise<readonly string[]> };

  constructor(
    private readonly screen: ScreenTools,
    private readonly model: ObservableTranslateScreen,
  ) {
    this.activeBookDelegate = new ActiveBookDelegate(screen, model.activeBook);
    this.translateFullDelegate = new TranslateFullDelegate(screen);
    this.definitionDelegate = new DefinitionSheetDelegate(screen, this.activeBookDelegate, this.orient);
  }

  /** The translation is in the language that is learned, and not the text. */
  get isReversed(): boolean {
    const [source, target] = getLookupLanguages(this.screen.rootStore, this.model.from, this.model.to);
    const { learningLanguageCode = "en" } = this.screen.rootStore.setStore.currentSet ?? {};
    return target === learningLanguageCode && source !== target;
  }

  /** Whether the text is in the word book with this meaning, whichever of them is the term there. */
  readonly checkAdded = (text: string, definition = ""): boolean =>
    this.activeBookDelegate.checkAdded(...this.orient(text, definition));

  /** Call it once when the screen opens: what is in the chosen word book is marked from then on. */
  readonly prepare = (): void => {
    this.activeBookDelegate.prepareAndSearch();
    // The first look-up must not wait for the table to be read.
    this.screen.eventBus.publish(createAction(ActionType.API__GET_PHONETIC_INIT));
  };

  readonly setSearchInputAndSubmit = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    this.translate(text, true);
  };

  /** What the device knows is shown at once, while the state stays active until the translator has added to it. */
  readonly translate = async (text: string, hasImages = false): Promise<void> => {
    const { translateFullListState: state, from, to } = this.model;
    const [source, target] = getLookupLanguages(this.screen.rootStore, from, to);
    this.text = text;
    const request = ++this.requests;
    const update = (change: () => void) => {
      if (request === this.requests) runInAction(change);
    };
    const show = (data: FullTranslation) => {
      state.translates = convertToObservableTranslates(data, text);
    };
    const fail = (errorCode: string = ErrorCode.GENERAL__UNKNOWN_ERROR) => {
      state.translateState = ActivityState.ERROR;
      state.translateError = errorCode;
    };
    update(() => {
      state.reset();
      state.translateState = ActivityState.ACTIVE;
      this.model.txtPhonetic = "";
    });
    const { isConnected } = this.translateFullDelegate;
    const translating = this.translateFullDelegate.translate(text, source, target, (data) =>
      update(() => show(data)),
    );
    // The table knows English words only.
    if (source === "en") this.loadPhoneticAction(text);
    if (hasImages && isConnected) this.fetchImagesOnTheInternet(text);
    try {
      const data = await translating;
      update(() => {
        // Without a connection nobody was asked, so the text may well be known.
        if (!isConnected && !data.text && !data.source) return fail(ErrorCode.GENERAL__NETWORK_ERROR);
        state.translateState = ActivityState.INACTIVE;
        show(data);
      });
    } catch (caught) {
      update(() => fail(toFailure(caught).errorCode));
    }
  };

  /** Ends the look-up: what is still on its way is dropped. */
  readonly clear = (): void => {
    this.requests++;
    runInAction(() => {
      this.model.translateFullListState.reset();
      this.model.searchInput = "";
      this.model.txtPhonetic = "";
    });
  };

  readonly loadPhoneticAction = (text: string): void => {
    const request = this.requests;
    void getPhoneticSimpleAction(this.screen.eventBus, text).then((phonetic) =>
      runInAction(() => {
        if (request === this.requests) this.model.txtPhonetic = phonetic;
      }),
    );
  };

  readonly fetchImagesOnTheInternet = (text: string, selectsFirst = false): void => {
    const { selectImage } = this.model.translateFullListState;
    if (this.pictures?.request !== this.requests) {
      const found = this.screen.eventBus.request(ActionType.IMAGE__SEARCH_GOOGLE_IMAGES, { text, start: 0 });
      this.pictures = { request: this.requests, found };
    }
    this.pictures.found.then(
      (addresses) =>
        runInAction(() => {
          selectImage.photosFromStore = addresses;
          if (selectsFirst) selectImage.term ||= addresses[0] ?? "";
        }),
      // A word is translated and saved without a picture as well.
      () => {},
    );
  };

  readonly setSelectImg = (address: string): void => {
    runInAction(() => {
      this.model.translateFullListState.selectImage.term = address;
    });
  };

  /** True when the meaning is in the word book. `source` tells the statistics where it was saved. */
  readonly addWord = async (record: DefinitionToSave, source = ""): Promise<boolean> => {
    if (!toFieldText(record.definition)) return false;
    const { translates } = this.model.translateFullListState;
    const originText = translates?.originText ?? "";
    // A text that nobody could translate may still be saved, with the learner's own words.
    const [text, meaning] = this.orient(record.term || originText || this.text, record.definition).map(
      toFieldText,
    ) as [string, string];
    // A sentence in the learner's own language is no example of the word.
    const saved = this.isReversed ? { definition: meaning, pos: record.pos } : record;
    if (source) {
      const language = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "";
      RemoteLogger.logEvent("kest_add_word", { text: toLoggedText(originText), source, language });
    }
    // The card may close meanwhile, and forget its picture.
    const { txtPhonetic, translateFullListState } = this.model;
    const { pronunciation = txtPhonetic } = record;
    const image = translateFullListState.selectImage.term;
    return this.activeBookDelegate.save({
      text: this.converter.convertVocabularyText(text, { image, pronunciation }),
      meaning: writeDefinition(saved),
      source: "google",
    });
  };

  /** What is learned is the term. */
  private readonly orient = (text: string, translation: string): [term: string, meaning: string] =>
    this.isReversed ? [translation, text] : [text, translation];
}
