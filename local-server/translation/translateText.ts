import { packTexts, unpackTexts } from "@/dictionary/translation/packTexts";
import { learnersDictionary } from "../dictionary/learnersDictionary";
import { ServerError } from "../http/ServerError";
import { getEnglish, getTranslations } from "./getTranslations";
import { findLanguage, translateSentences } from "./sentenceTable";
import type { Translator } from "./Translator";
import { translateExplanation } from "./translateExplanation";

/** Nothing else is served while a text is looked up, and whoever translates it may be paid by the letter. */
const LONGEST_TEXT = 20_000;

export function checkLength(text: string): void {
  if (text.length > LONGEST_TEXT)
    throw new ServerError("GENERAL__TOO_LARGE", `text: over ${LONGEST_TEXT} letters`);
}

/** Whether anybody could translate between the languages. */
export const canTranslate = (from: string, to: string, translator?: Translator): boolean =>
  translator !== undefined || (findLanguage(from) !== undefined && findLanguage(to) !== undefined);

/**
 * A word, or a text whose sentences are all known; the translator, if there is one, is asked for the rest. Texts that are
 * asked for together have each their own translation, or an empty one.
 */
export async function translateText(
  text: string,
  from: string,
  to: string,
  translator?: Translator,
): Promise<string | undefined> {
  const texts = unpackTexts(text);
  const translations = texts.map((piece) => translateKnown(piece, from, to) ?? "");
  const unknown = texts.filter((_, index) => !translations[index]);
  if (translator && unknown.length > 0) {
    try {
      const found = await askTranslator(translator, unknown, from, to);
      for (const [index, translation] of translations.entries())
        translations[index] = translation || (found.shift() ?? "");
    } catch (failure) {
      // What is known is worth more than a failure.
      if (!translations.some(Boolean)) throw failure;
    }
  }
  return translations.some(Boolean) ? packTexts(translations) : undefined;
}

function translateKnown(text: string, fromCode: string, toCode: string): string | undefined {
  const [from, to] = [findLanguage(fromCode), findLanguage(toCode)];
  if (!from || !to || from === to) return undefined;
  const words = text.replace(LAST_SIGN, "");
  const isSentence = words !== text;
  const word = isSentence ? undefined : translateWord(text, from, to);
  // A word that the dictionary lacks is no sentence either.
  if (word || /^[a-zà-ỹ]+$/i.test(text.trim())) return word;
  return (
    translateSentences(text, from, to) ??
    (from === "en" && to !== "en" ? translateLines(text, to) : undefined) ??
    // "Stop!", and "a.m.", which is listed with its last sign.
    (isSentence ? (translateWord(text, from, to) ?? translateWord(words, from, to)) : undefined)
  );
}

/** The assistant and the dictionary explain words line by line. */
function translateLines(text: string, to: "vi" | "zh"): string | undefined {
  const lines = text
    .split("\n")
    .map((line) => translateExplanation(line, to) ?? translateSentences(line, "en", to));
  return lines.every((line) => line !== undefined) ? lines.join("\n") : undefined;
}

const LAST_SIGN = /(?<![.!?…。！？])[.!?…。！？]+["'”’»)\]」』）]*\s*$/;

type Language = NonNullable<ReturnType<typeof findLanguage>>;

function translateWord(text: string, from: Language, to: Language): string | undefined {
  const [group] = from === "en" ? getTranslations(text, to) : getEnglish(text, from);
  const word = group?.translations?.[0]?.[0];
  // "Pick me up" is listed as "pick up", and "let us go" as "let go".
  if (group?.headWord && countWords(group.headWord) < text.trim().split(/\s+/).length) return undefined;
  if (!word || from === "en" || to === "en") return word;
  const asked = text.trim().toLowerCase();
  const meanings = learnersDictionary().get(word) ?? [];
  const meaning = meanings.find(({ translations }) =>
    translations[from].some((translation) => translation.toLowerCase() === asked),
  );
  return meaning?.translations[to][0];
}

const countWords = (headWord: string): number => headWord.split(/[ -]/).length;

async function askTranslator(translator: Translator, texts: string[], from: string, to: string) {
  const joined = packTexts(texts);
  const answer = (await translator.translate(joined, from, to)) ?? "";
  const found = texts.length > 1 ? answer.split(/\s*(?:##|＃＃)\s*/) : [answer.trim()];
  // Nobody could tell which is whose. A text that comes back as it was is not translated.
  return found.length === texts.length
    ? found.map((translation, index) => (translation === texts[index]?.trim() ? "" : translation))
    : [];
}
