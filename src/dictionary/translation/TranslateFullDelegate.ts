import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import type { DictionaryDocument, WordFamily } from "../documents/DictionaryDocument";
import { nameDicUnZip, setNameFileDownload } from "../offline/offlineFileNames";
import type { SlangAnswer } from "./fetchSlangDefinitions";

export interface TranslateCallbacks<Result> {
  onTranslating?(): void;
  onTranslateSucceeded(result: Result): void;
  onTranslateFailed?(failure: Failure): void;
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
    callbacks: TranslateCallbacks<FullTranslation>,
    isDefsAll = false,
  ): void {
    const id = translatedToLanguageCode;
    const request = {
      sourceText: text,
      sourceLanguageCode,
      translatedToLanguageCode,
      isConnected: this.isConnected,
      isDefsAll,
      // The dictionaries on the device know English words only.
      ...(sourceLanguageCode === "en" &&
        this.isDownloaded(id) && { idDic: id, urlDic: `${nameDicUnZip(id)}/word.db` }),
    };
    this.eventBus
      .request(ActionType.FULL__TRANSLATE, request, { onProgress: () => callbacks.onTranslating?.() })
      .then(
        ({ data }) => callbacks.onTranslateSucceeded(data),
        (caught) => callbacks.onTranslateFailed?.(toFailure(caught)),
      );
  }

  /** Null for a word that no dictionary has. */
  getDictionary(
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
  getFamily(key: string, callbacks: TranslateCallbacks<WordFamily | null>): void {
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
  private get isConnected(): boolean {
    return this.stores.networkStore.isConnected !== false;
  }

  private isDownloaded(id: string): boolean {
    return this.stores.downloadStore.downloadList.get(id)?.isDownloaded ?? false;
  }
}
