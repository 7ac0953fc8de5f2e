import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { get } from "@/core/config/remoteSettings";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatSpecialCharacterApostrophe } from "@/core/text/formatSpecialCharacter";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { CourseContext } from "../records/CourseContext";

/** The key of a translation of the text into the language. It is stored: changing it would lose the cache. */
export const getKeyTrans = (text: string, languageCode: string): string => `${languageCode}:${text}`;

const QUOTED = /".*?"/g;
const UNDERLINED = /<u>.*?<\/u>/g;

/**
 * Puts names, which a translator leaves alone, in the place of quoted and underlined parts. `restore` brings the parts
 * back in their order, and answers nothing when the translator has dropped or repeated a name: no part has its place then.
 */
function protectParts(source: string, quotedName: string, underlinedName: string) {
  const quoted = source.match(QUOTED) ?? [];
  const withoutQuotes = source.replace(QUOTED, quotedName);
  const underlined = withoutQuotes.match(UNDERLINED) ?? [];
  return {
    text: withoutQuotes.replace(UNDERLINED, underlinedName),
    // An underlined part may hold a quoted one.
    restore: (translation: string) =>
      putBack(putBack(translation, underlinedName, underlined), quotedName, quoted),
  };
}

function putBack(text: string | undefined, name: string, parts: readonly string[]): string | undefined {
  if (parts.length === 0) return text;
  const pieces = text?.split(name);
  if (pieces?.length !== parts.length + 1) return undefined;
  return pieces.map((piece, index) => piece + (parts[index] ?? "")).join("");
}

const SEPARATOR = "\n##";

/** Translates the texts of a course screen into the learner's language, all of them with one request. */
export class TranslateGlobalDelegate {
  constructor(private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">) {}

  /** Empty while there is no translation. */
  readonly getTransTextCache = (text: string): string => {
    const { transCache } = this.screen.rootStore.translateCacheStore;
    const { language } = this;
    const found = transCache.get(getKeyTrans(text, language));
    return found ?? transCache.get(getKeyTrans(formatSpecialCharacterApostrophe(text), language)) ?? "";
  };

  /** Says what to do in the language of the app, which may be another than the learner's own. */
  readonly getInstruction = (text: string): string =>
    (this.language === getLanguage() && this.getTransTextCache(text)) || text;

  /** Answers the words, and keeps the translations that the course has of them. */
  readonly tranFromContext = (contexts: readonly CourseContext[]): string[] =>
    runInAction(() =>
      contexts.map(({ wordP, trans }) => {
        const word = (wordP ?? "").normalize("NFC");
        for (const entry of Array.isArray(trans) ? (trans as CourseContext["trans"] & object) : []) {
          const language = entry?.lang?.value;
          if (language && entry.def) this.keep(word, language, entry.def);
        }
        return word;
      }),
    );

  readonly translateDefs = (contexts: readonly CourseContext[]): Promise<void> =>
    this.translateDef(this.tranFromContext(contexts));

  /** Without a connection the texts stay as they are. */
  readonly translateDef = async (texts: readonly string[]): Promise<void> => {
    const { language } = this;
    // The texts of courses are English.
    if (!language || language === "en") return;
    const missing = [...new Set(texts)].filter((text) => text.trim() && !this.getTransTextCache(text));
    if (missing.length === 0) return;
    const source = formatSpecialCharacterApostrophe(missing.join(SEPARATOR));
    const { text, restore } = protectParts(source, get("personalName1"), get("personalName2"));
    const translation = await new TranslateFullDelegate(this.screen)
      .translateWithLocales(text, "en", language)
      .catch(() => undefined);
    if (translation !== undefined)
      this.takeTranslations(source.split(SEPARATOR), restore(translation.normalize("NFC")), language);
  };

  /** A translation whose pieces cannot be told apart would stand below the wrong texts. */
  private takeTranslations(
    sources: readonly string[],
    translation: string | undefined,
    language: string,
  ): void {
    const pieces = translation?.replaceAll("＃＃", "##").split("##");
    if (pieces?.length !== sources.length) return;
    runInAction(() =>
      sources.forEach((source, index) => {
        const piece = pieces[index]?.trim();
        if (piece) this.keep(source, language, piece);
      }),
    );
    this.screen.eventBus.publish(createAction(ActionType.TRANSLATE__CACHE_SAVE));
  }

  private keep(text: string, language: string, translation: string): void {
    const { transCache } = this.screen.rootStore.translateCacheStore;
    const key = getKeyTrans(text, language);
    if (!transCache.has(key)) transCache.set(key, translation);
  }

  private get language(): string {
    return new NativeLanguageSettingDelegate(this.screen.rootStore).getCurrentSettings();
  }
}
