import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { nameTranslationDic, setNameFileDownload } from "@/state/download/offlineFileNames";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { FullTranslation } from "./FullTranslation";
import { unpackTexts } from "./packTexts";

/** Asks the translator, together with the dictionaries that are on the device. */
export class TranslateFullDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">) {}

  /**
   * An empty record when nothing was found. `onFoundOnDevice` hears what a downloaded dictionary says, while the
   * translator is still being asked.
   */
  async translate(
    text: string,
    sourceLanguageCode: string,
    translatedToLanguageCode: string,
    onFoundOnDevice?: (found: FullTranslation) => void,
  ): Promise<FullTranslation> {
    const request: PayloadOf<ActionType.FULL__TRANSLATE> = {
      sourceText: text,
      sourceLanguageCode,
      translatedToLanguageCode,
      isConnected: this.isConnected,
      ...this.getDictionaryFile(sourceLanguageCode, translatedToLanguageCode),
      ...this.getLocalesFile(sourceLanguageCode, translatedToLanguageCode),
    };
    const { data } = await this.screen.eventBus.request(ActionType.FULL__TRANSLATE, request, {
      onProgress: (notice) => {
        if (notice.is(ActionType.FULL__TRANSLATED_ON_DEVICE)) onFoundOnDevice?.(notice.payload.data);
      },
    });
    return data;
  }

  /** Translates a whole text, or several joined ones. Downloaded sentences need no translator. */
  async translateWithLocales(text: string, sourceLanguageCode: string, to: string): Promise<string> {
    const { data } = await this.screen.eventBus.request(ActionType.FULL__TRANSLATE_WITH_LOCALES, {
      text,
      to,
      ...this.getLocalesFile(sourceLanguageCode, to),
    });
    if (data && unpackTexts(data).every(Boolean)) return data;
    try {
      return (await this.translate(text, sourceLanguageCode, to)).text ?? data;
    } catch (failure) {
      // Some of the texts are better than none.
      if (data) return data;
      throw failure;
    }
  }

  /**
   * Looks a word up in the downloaded dictionaries, so that the learner's first one finds them open. An inflected one:
   * it is searched in the whole dictionary, which a browser then has in memory.
   */
  openDownloads(sourceLanguageCode: string, translatedToLanguageCode: string): void {
    const text = "went";
    const { eventBus, rootStore } = this.screen;
    const languages = { sourceLanguageCode, translatedToLanguageCode };
    const file = this.getDictionaryFile(sourceLanguageCode, translatedToLanguageCode);
    if (file)
      eventBus.publish(createAction(ActionType.FULL__TRANSLATE, { sourceText: text, ...languages, ...file }));
    if (rootStore.downloadStore.downloadState.isDownloaded)
      eventBus.publish(createAction(ActionType.DICTIONARY__GET_DOCUMENT, { text, isDownloaded: true }));
  }

  /** Until the device has told, a request may as well try. */
  get isConnected(): boolean {
    return this.screen.rootStore.networkStore.isConnected !== false;
  }

  /** The device has translations of words between these languages. */
  hasDictionary(from: string, to: string): boolean {
    return this.getDictionaryFile(from, to) !== undefined;
  }

  /** The dictionaries on the device know English words only. */
  private getDictionaryFile(from: string, to: string) {
    return from === "en" && this.isDownloaded(to) ? { idDic: to, urlDic: nameTranslationDic(to) } : undefined;
  }

  private getLocalesFile(from: string, to: string) {
    const idLocales = `locales-${to}`;
    return from === "en" && this.isDownloaded(idLocales)
      ? { idLocales, urlLocales: setNameFileDownload(idLocales) }
      : undefined;
  }

  private isDownloaded(id: string): boolean {
    return this.screen.rootStore.downloadStore.downloadList.get(id)?.isDownloaded ?? false;
  }
}
