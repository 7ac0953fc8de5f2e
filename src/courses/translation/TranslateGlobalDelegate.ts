import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { get } from "@/core/config/remoteSettings";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatSpecialCharacterApostrophe } from "@/core/text/formatSpecialCharacter";
import { packTexts } from "@/dictionary/translation/packTexts";
import { protectParts } from "@/dictionary/translation/protectParts";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { CourseContext } from "../records/CourseContext";

/**
 * The key of a translation of the text into the language. It is stored: in another form it would lose the cache. Earlier
 * ones had a colon and many wrong translations, which nobody finds any more. They are the first to go for new ones.
 */
export const getKeyTrans = (text: string, languageCode: string): string => `${languageCode} ${text}`;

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
    const sources = missing.map(formatSpecialCharacterApostrophe);
    const names = [get("personalName1"), get("personalName2")] as const;
    const protectedTexts = sources.map((source) => protectParts(source, ...names));
    const translation = await new TranslateFullDelegate(this.screen)
      .translateWithLocales(packTexts(protectedTexts.map(({ text }) => text)), "en", language)
      .catch(() => "");
    const pieces = translation.normalize("NFC").replaceAll("＃＃", "##").split("##");
    // A translation whose pieces cannot be told apart would stand below the wrong texts.
    if (pieces.length !== sources.length) return;
    runInAction(() => {
      for (const [index, { restore }] of protectedTexts.entries()) {
        const piece = restore(pieces[index] ?? "")?.trim();
        if (piece) this.keep(sources[index] ?? "", language, piece);
      }
    });
    this.screen.eventBus.publish(createAction(ActionType.TRANSLATE__CACHE_SAVE));
  };

  private keep(text: string, language: string, translation: string): void {
    const { transCache } = this.screen.rootStore.translateCacheStore;
    const key = getKeyTrans(text, language);
    if (!transCache.has(key)) transCache.set(key, translation);
  }

  private get language(): string {
    return new NativeLanguageSettingDelegate(this.screen.rootStore).getCurrentSettings();
  }
}
