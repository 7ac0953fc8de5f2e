import { ErrorCode } from "@/core/enums/ErrorCode";
import { CodedError } from "@/core/utils/CodedError";
import { createTurns } from "@/core/utils/createTurns";
import type { DatabaseHandle } from "@/platform/database/types";
import { DictionaryTranslateModel } from "../offline/DictionaryTranslateModel";
import { LocalesTranslateModel } from "../offline/LocalesTranslateModel";
import type { FullTranslation } from "./FullTranslation";
import { fetchSlangDefinitions, type SlangAnswer } from "./fetchSlangDefinitions";
import { machineTranslate } from "./machineTranslate";
import { mergeTranslations } from "./mergeTranslations";

interface LocalesFile {
  /** The table of sentences on the device and its file. */
  idLocales?: string;
  urlLocales?: string;
}

export interface TranslateRequest extends LocalesFile {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
  isConnected?: boolean;
  /** The translation dictionary on the device and its file, which answers before the translator does. */
  idDic?: string;
  urlDic?: string;
}

export interface SentenceRequest extends LocalesFile {
  text: string;
  to: string;
}

/** Finds translations online and on the device. What was found online is known until the app ends. */
export class Translator {
  private readonly translations = new Map<string, FullTranslation>();
  private readonly slang = new Map<string, SlangAnswer>();
  private readonly sentences = new Map<string, string>();
  private readonly dictionary = new DictionaryTranslateModel();
  private readonly localesModel = new LocalesTranslateModel();
  /** One thing after the other: another dictionary takes the place of the open one. */
  private readonly inTurn = createTurns();
  private readonly sentencesInTurn = createTurns();

  /** The handle opens the downloaded dictionaries, one at a time. */
  constructor(private readonly dicDb: DatabaseHandle) {}

  /** Gives an empty record for what nobody knows. `onFoundOnDevice` need not wait for the network. */
  async translate(
    request: TranslateRequest,
    onFoundOnDevice?: (found: FullTranslation) => void,
  ): Promise<FullTranslation> {
    if (!request.isConnected) return (await this.translateOffline(request)) ?? {};
    const asking = Promise.allSettled([this.translateOnline(request)]);
    const hasAnswer = asking.then(([found]) => found.status === "fulfilled" && Boolean(found.value.text));
    // A damaged download must not keep the learner from the translator.
    const stored = await this.translateOffline(request, hasAnswer).catch(() => null);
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
  async forget(id: string): Promise<void> {
    const forgetSentences = async () => {
      this.sentences.clear();
      this.localesModel.close(id);
    };
    // Not while they are being read.
    await Promise.all([this.sentencesInTurn(forgetSentences), this.inTurn(() => this.dictionary.close(id))]);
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
    const { localesModel } = this;
    const found = await this.sentencesInTurn(async () =>
      (await localesModel.checkAndOpenLocalesTranslate(urlLocales, idLocales))
        ? localesModel.transText(text)
        : "",
    );
    if (found) this.sentences.set(key, found);
    return found;
  }

  private async translateOnline(request: TranslateRequest): Promise<FullTranslation> {
    const { sourceText, sourceLanguageCode: from, translatedToLanguageCode: to } = request;
    const key = `${sourceText}-${to}-${from}`;
    const found = this.translations.get(key) ?? (await machineTranslate(sourceText, to, from));
    this.translations.set(key, found);
    return found;
  }

  /** @param hasAnswer whether the translator knows the text, once it has answered */
  private async translateOffline(
    request: TranslateRequest,
    hasAnswer: Promise<boolean> = Promise.resolve(false),
  ): Promise<FullTranslation | null> {
    const { sourceText: text, translatedToLanguageCode: to, idDic, urlDic, idLocales, urlLocales } = request;
    const { dictionary, dicDb } = this;
    const word =
      idDic && urlDic
        ? await this.inTurn(async () =>
            (await dictionary.checkAndOpenDictionaryTranslate(dicDb, urlDic, idDic))
              ? dictionary.transInfo(dicDb, text)
              : null,
          )
        : null;
    if (word) return word;
    const reading = this.getSentence({ text, to, idLocales, urlLocales });
    // The first one after a start takes some seconds, in which the table is read: the translator may be quicker.
    const sentence = await Promise.race([reading, hasAnswer.then((isKnown) => (isKnown ? "" : reading))]);
    return sentence ? { text: sentence } : null;
  }
}
