import { ErrorCode } from "@/core/enums/ErrorCode";
import { postGraphQL } from "@/core/request/postGraphQL";
import { CodedError } from "@/core/utils/CodedError";
import type { DatabaseHandle } from "@/platform/database/types";
import { DictionaryTranslateModel } from "../offline/DictionaryTranslateModel";
import { LocalesTranslateModel } from "../offline/LocalesTranslateModel";
import type { FullTranslation } from "./FullTranslation";
import { fetchSlangDefinitions, type SlangAnswer } from "./fetchSlangDefinitions";
import { machineTranslate } from "./machineTranslate";
import { mergeTranslations } from "./mergeTranslations";
import { DEFINITION_FIELDS, type ServiceDefinition } from "./ServiceDefinition";

const QUERY = `query defAll($orth: String!) { defAll(orth: $orth) { ${DEFINITION_FIELDS} } }`;

/** Every definition that the content service has of a word. */
async function allDefAPI(orthography: string): Promise<ServiceDefinition[]> {
  const { data } = await postGraphQL<{ data?: { defAll?: ServiceDefinition[] | null } }>(QUERY, {
    orth: orthography,
  });
  return data.data?.defAll ?? [];
}

export interface TranslateRequest {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
  isConnected?: boolean;
  /** The translation dictionary on the device and its file, which answers before the translator does. */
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

/** Finds translations online and on the device. What was found online is known until the app ends. */
export class Translator {
  private readonly translations = new Map<string, FullTranslation>();
  private readonly definitions = new Map<string, ServiceDefinition[]>();
  private readonly slang = new Map<string, SlangAnswer>();
  private readonly sentences = new Map<string, string>();
  private readonly dictionary = new DictionaryTranslateModel();
  private readonly localesModel = new LocalesTranslateModel();
  private lastOffline: Promise<unknown> = Promise.resolve();

  /** The handle opens the downloaded dictionaries, one at a time. */
  constructor(private readonly dicDb: DatabaseHandle) {}

  /** Gives an empty record for what nobody knows. `onFoundOnDevice` need not wait for the network. */
  async translate(
    request: TranslateRequest,
    onFoundOnDevice?: (found: FullTranslation) => void,
  ): Promise<FullTranslation> {
    const reading = this.translateOffline(request);
    if (!request.isConnected) return (await reading) ?? {};
    const asking = Promise.allSettled([this.translateOnline(request)]);
    // A damaged download must not keep the learner from the translator.
    const stored = await reading.catch(() => null);
    if (stored) onFoundOnDevice?.(stored);
    const [online] = await asking;
    if (online.status === "fulfilled") return stored ? mergeTranslations(stored, online.value) : online.value;
    // The device may have a network that leads nowhere.
    if (stored) return stored;
    throw online.reason;
  }

  /** Opens a dictionary ahead of its first look-up. */
  open(idDic: string, urlDic: string): Promise<boolean> {
    return this.inTurn(() => this.dictionary.checkAndOpenDictionaryTranslate(this.dicDb, urlDic, idDic));
  }

  /** Lets go of a download that was removed or replaced, and of all that was read from it. */
  forget(id: string): Promise<void> {
    this.sentences.clear();
    this.localesModel.close(id);
    return this.inTurn(() => this.dictionary.close(id));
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
    if (found.error === true) throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, `${found.data}`);
    if (found.error !== false) throw found.error;
    this.slang.set(text, found);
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

  private async translateOnline(request: TranslateRequest): Promise<FullTranslation> {
    const { sourceText, sourceLanguageCode: from, translatedToLanguageCode: to, isDefsAll } = request;
    const key = `${sourceText}-${to}-${from}`;
    const found = this.translations.get(key) ?? (await machineTranslate(sourceText, to, from, isDefsAll));
    this.translations.set(key, found);
    return found;
  }

  private async translateOffline({
    sourceText,
    idDic,
    urlDic,
  }: TranslateRequest): Promise<FullTranslation | null> {
    if (!idDic || !urlDic) return null;
    const { dictionary, dicDb } = this;
    return this.inTurn(async () =>
      (await dictionary.checkAndOpenDictionaryTranslate(dicDb, urlDic, idDic))
        ? dictionary.transInfo(dicDb, sourceText)
        : null,
    );
  }

  /** One thing after the other: another dictionary takes the place of the open one. */
  private inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = this.lastOffline.then(work);
    this.lastOffline = result.catch(() => undefined);
    return result;
  }
}
