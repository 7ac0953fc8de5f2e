import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { RootStores } from "@/core/store/RootStores";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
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
    this.ask(ActionType.FULL__TRANSLATE, request, callbacks, {
      progress: ActionType.FULL__TRANSLATING,
      succeeded: ActionType.FULL__TRANSLATE_SUCCEEDED,
      failed: ActionType.FULL__TRANSLATE_FAILED,
      read: ({ data }: { data: FullTranslation }) => data,
    });
  }

  /** Null for a word that no dictionary has. */
  getDictionary(
    text: string,
    isDownloaded: boolean,
    callbacks: TranslateCallbacks<DictionaryDocument | null>,
  ): void {
    this.ask(ActionType.DICTIONARY__GET_DOCUMENT, { text, isDownloaded }, callbacks, {
      progress: ActionType.DICTIONARY__GETTING_DOCUMENT,
      succeeded: ActionType.DICTIONARY__GET_DOCUMENT_SUCCEEDED,
      failed: ActionType.DICTIONARY__GET_DOCUMENT_FAILED,
      read: ({ document }: { document: DictionaryDocument | null }) => document,
    });
  }

  /** `key` is the `wfamily` of a dictionary document. */
  getFamily(key: string, callbacks: TranslateCallbacks<WordFamily | null>): void {
    this.ask(ActionType.DICTIONARY__GET_FAMILY, { key }, callbacks, {
      progress: ActionType.DICTIONARY__GETTING_FAMILY,
      succeeded: ActionType.DICTIONARY__GET_FAMILY_SUCCEEDED,
      failed: ActionType.DICTIONARY__GET_FAMILY_FAILED,
      read: ({ family }: { family: WordFamily | null }) => family,
    });
  }

  slangApi(
    text: string,
    callbacks: { onCalling?(): void; onSucceeded(answer: Partial<SlangAnswer>): void; onFailed?(): void },
  ): void {
    const { onCalling, onSucceeded, onFailed } = callbacks;
    this.ask(
      ActionType.FULL__SLANG,
      { text },
      { onTranslating: onCalling, onTranslateSucceeded: onSucceeded, onTranslateFailed: onFailed },
      {
        progress: ActionType.FULL__SLANGING,
        succeeded: ActionType.FULL__SLANG_SUCCEEDED,
        failed: ActionType.FULL__SLANG_FAILED,
        read: ({ data }: { data: Partial<SlangAnswer> }) => data,
      },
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
    this.ask(
      ActionType.FULL__TRANSLATE_WITH_LOCALES,
      { text, to, ...file },
      { ...callbacks, onTranslateSucceeded },
      {
        progress: ActionType.FULL__TRANSLATING_WITH_LOCALES,
        succeeded: ActionType.FULL__TRANSLATE_WITH_LOCALES_SUCCEEDED,
        failed: ActionType.FULL__TRANSLATE_WITH_LOCALES_FAILED,
        read: ({ data }: { data: string }) => data,
      },
    );
  }

  /** Until the device has told, a request may as well try. */
  private get isConnected(): boolean {
    return this.stores.networkStore.isConnected !== false;
  }

  private isDownloaded(id: string): boolean {
    return this.stores.downloadStore.downloadList.get(id)?.isDownloaded ?? false;
  }

  private ask<Answer, Result>(
    type: ActionType,
    request: object,
    callbacks: TranslateCallbacks<Result>,
    answers: {
      progress: ActionType;
      succeeded: ActionType;
      failed: ActionType;
      read(answer: Answer): Result;
    },
  ): void {
    this.eventBus.pubsub(
      createAction(type, request),
      group(
        on(answers.progress, () => callbacks.onTranslating?.()),
        once(answers.succeeded, (answer: Answer) => callbacks.onTranslateSucceeded(answers.read(answer))),
        once(answers.failed, (failure: Failure) => callbacks.onTranslateFailed?.(failure)),
      ),
    );
  }
}
