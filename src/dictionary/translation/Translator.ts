import type { DatabaseHandle } from "@/platform/database/types";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import { DictinaryTranslateModel } from "../offline/DictinaryTranslateModel";
import { LocalesTranslateModel } from "../offline/LocalesTranslateModel";
import { allDefAPI, type ServiceDefinition } from "./allDefAPI";
import { fetchSlangDefinitions, type SlangAnswer } from "./fetchSlangDefinitions";
import { machineTranslate } from "./machineTranslate";

export interface TranslateRequest {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
  isConnected?: boolean;
  /** The translation dictionary on the device and its file, for when the translator cannot be reached. */
  idDic?: string;
  urlDic?: string;
  isDefsAll?: boolean;
}

export interface SentenceRequest {
  text: string;
  to: string;
  idLocales?: string;
  urlLocales?: string;
}

/** Finds translations online and on the device. What was found once is known until the app ends. */
export class Translator {
  private readonly translations = new Map<string, FullTranslation>();
  private readonly definitions = new Map<string, ServiceDefinition[]>();
  private readonly slang = new Map<string, SlangAnswer>();
  private readonly sentences = new Map<string, string>();
  private readonly dictionary = new DictinaryTranslateModel();
  private readonly localesModel = new LocalesTranslateModel();
  private lastOffline: Promise<unknown> = Promise.resolve();

  /** The handle opens the downloaded dictionaries, one at a time. */
  constructor(private readonly dicDb: DatabaseHandle) {}

  /** Gives an empty record for what nobody knows. */
  async translate(request: TranslateRequest): Promise<FullTranslation> {
    const { sourceText, sourceLanguageCode, translatedToLanguageCode, isConnected } = request;
    const connection = isConnected ? "connected" : "not-connected";
    const key = `${sourceText}-${translatedToLanguageCode}-${sourceLanguageCode}${connection}`;
    const known = this.translations.get(key);
    if (known) return known;
    if (!isConnected) return this.remember(key, await this.translateOffline(request));
    try {
      const { isDefsAll } = request;
      const found = await machineTranslate(
        sourceText,
        translatedToLanguageCode,
        sourceLanguageCode,
        isDefsAll,
      );
      return this.remember(key, found);
    } catch (failure) {
      // The device may have a network that leads nowhere.
      const found = await this.translateOffline(request).catch(() => null);
      if (found) return found;
      throw failure;
    }
  }

  async getDefinitions(text: string): Promise<ServiceDefinition[]> {
    const found = this.definitions.get(text) ?? (await allDefAPI(text));
    this.definitions.set(text, found);
    return found;
  }

  async getSlang(text: string): Promise<SlangAnswer> {
    const known = this.slang.get(text);
    if (known) return known;
    const found = await fetchSlangDefinitions(text);
    // A failure may be gone the next time.
    if (found.error === false) this.slang.set(text, found);
    return found;
  }

  /** Gives an empty text for sentences that are not in the downloaded table. */
  async getSentence({ text, to, idLocales, urlLocales }: SentenceRequest): Promise<string> {
    const key = `${text}-${to}`;
    const known = this.sentences.get(key);
    if (known) return known;
    if (!idLocales || !urlLocales) return "";
    if (!(await this.localesModel.checkAndOpenLocalesTranslate(urlLocales, idLocales))) return "";
    const found = this.localesModel.transText(text);
    if (found) this.sentences.set(key, found);
    return found;
  }

  private remember(key: string, found: FullTranslation | null): FullTranslation {
    if (found) this.translations.set(key, found);
    return found ?? {};
  }

  /** Looks one word up after the other: another dictionary takes the place of the open one. */
  private translateOffline({ sourceText, idDic, urlDic }: TranslateRequest): Promise<FullTranslation | null> {
    if (!idDic || !urlDic) return Promise.resolve(null);
    const { dictionary, dicDb } = this;
    const result = this.lastOffline.then(async () =>
      (await dictionary.checkAndOpenDictinaryTranslate(dicDb, urlDic, idDic))
        ? dictionary.transInfo(dicDb, sourceText)
        : null,
    );
    this.lastOffline = result.catch(() => undefined);
    return result;
  }
}
