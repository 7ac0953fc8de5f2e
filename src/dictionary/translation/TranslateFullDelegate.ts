import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { nameTranslationDic, setNameFileDownload } from "@/state/download/offlineFileNames";
import type { DictionaryDocument, WordFamily } from "../documents/DictionaryDocument";
import type { FullTranslation } from "./FullTranslation";
import type { SlangAnswer } from "./fetchSlangDefinitions";

export interface TranslateCallbacks<Result> {
  onTranslating?(): void;
  onTranslateSucceeded(result: Result): void;
  onTranslateFailed?(failure: Failure): void;
}

interface TranslationCallbacks extends TranslateCallbacks<FullTranslation> {
  /** What a downloaded dictionary says, while the translator is still being asked. */
  onFoundOnDevice?(result: FullTranslation): void;
}

/** Asks for all that the app can find out about a text. Every answer runs one callback, once. */
export class TranslateFullDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: Pick<RootStores, "networkStore" | "downloadStore">,
  ) {}

  /** An empty record when nothing was found. `isDefsAll` also sends for the definitions of all dictionaries. */
  translate(
    text: string,
    sourceLanguageCode: string,
    translatedToLanguageCode: string,
    callbacks: TranslationCallbacks,
    isDefsAll = false,
  ): void {
    const request = {
      sourceText: text,
      sourceLanguageCode,
      translatedToLanguageCode,
      isConnected: this.isConnected,
      isDefsAll,
      ...this.getDictionaryFile(sourceLanguageCode, translatedToLanguageCode),
    };
    this.eventBus
      .request(ActionType.FULL__TRANSLATE, request, {
        onProgress: (notice) =>
          notice.is(ActionType.FULL__TRANSLATED_ON_DEVICE)
            ? callbacks.onFoundOnDevice?.(notice.payload.data)
            : callbacks.onTranslating?.(),
      })
      .then(
        ({ data }) => callbacks.onTranslateSucceeded(data),
        (caught) => callbacks.onTranslateFailed?.(toFailure(caught)),
      );
  }

  /**
   * Looks a word up in the downloaded dictionaries, so that the learner's first one finds them open. An inflected one:
   * it is searched in the whole dictionary, which a browser then has in memory.
   */
  openDownloads(sourceLanguageCode: string, translatedToLanguageCode: string): void {
    const text = "went";
    const languages = { sourceLanguageCode, translatedToLanguageCode };
    const file = this.getDictionaryFile(sourceLanguageCode, translatedToLanguageCode);
    if (file)
      this.eventBus.publish(
        createAction(ActionType.FULL__TRANSLATE, { sourceText: text, ...languages, ...file }),
      );
    if (this.stores.downloadStore.downloadState.isDownloaded)
      this.fetchDictionary(text, true, { onTranslateSucceeded() {} });
  }

  /** Null for a word that no dictionary has. */
  fetchDictionary(
    text: string,
    isDownloaded: boolean,
    callbacks: TranslateCallbacks<DictionaryDocument | null>,
  ): void {
    this.eventBus
      .request(
        ActionType.DICTIONARY__GET_DOCUMENT,
        { text, isDownloaded },
        { onProgress: () => callbacks.onTranslating?.() },
      )
      .then(
        ({ document }) => callbacks.onTranslateSucceeded(document),
        (caught) => callbacks.onTranslateFailed?.(toFailure(caught)),
      );
  }

  /** `key` is the `wfamily` of a dictionary document. */
  fetchFamily(key: string, callbacks: TranslateCallbacks<WordFamily | null>): void {
    this.eventBus
      .request(ActionType.DICTIONARY__GET_FAMILY, { key }, { onProgress: () => callbacks.onTranslating?.() })
      .then(
        ({ family }) => callbacks.onTranslateSucceeded(family),
        (caught) => callbacks.onTranslateFailed?.(toFailure(caught)),
      );
  }

  slangApi(
    text: string,
    callbacks: { onCalling?(): void; onSucceeded(answer: Partial<SlangAnswer>): void; onFailed?(): void },
  ): void {
    const { onCalling, onSucceeded, onFailed } = callbacks;
    this.eventBus.request(ActionType.FULL__SLANG, { text }, { onProgress: () => onCalling?.() }).then(
      ({ data }) => onSucceeded(data),
      () => onFailed?.(),
    );
  }

  /** Translates a whole text, one of the downloaded sentences without the translator. */
  translateWithLocales(
    text: string,
    sourceLanguageCode: string,
    to: string,
    callbacks: TranslateCallbacks<string>,
  ): void {
    const idLocales = `locales-${to}`;
    const file = this.isDownloaded(idLocales) && { idLocales, urlLocales: setNameFileDownload(idLocales) };
    const onTranslateSucceeded = (found: string) => {
      if (found) callbacks.onTranslateSucceeded(found);
      else this.translate(text, sourceLanguageCode, to, onTranslated);
    };
    const onTranslated = {
      onTranslateSucceeded: (found: FullTranslation) => callbacks.onTranslateSucceeded(found.text ?? ""),
      onTranslateFailed: callbacks.onTranslateFailed,
    };
    this.eventBus
      .request(
        ActionType.FULL__TRANSLATE_WITH_LOCALES,
        { text, to, ...file },
        { onProgress: () => callbacks.onTranslating?.() },
      )
      .then(
        ({ data }) => onTranslateSucceeded(data),
        (caught) => callbacks.onTranslateFailed?.(toFailure(caught)),
      );
  }

  /** Until the device has told, a request may as well try. */
  get isConnected(): boolean {
    return this.stores.networkStore.isConnected !== false;
  }

  /** The device has translations of words between these languages. */
  hasDictionary(from: string, to: string): boolean {
    return this.getDictionaryFile(from, to) !== undefined;
  }

  /** The dictionaries on the device know English words only. */
  private getDictionaryFile(from: string, to: string) {
    return from === "en" && this.isDownloaded(to) ? { idDic: to, urlDic: nameTranslationDic(to) } : undefined;
  }

  private isDownloaded(id: string): boolean {
    return this.stores.downloadStore.downloadList.get(id)?.isDownloaded ?? false;
  }
}
