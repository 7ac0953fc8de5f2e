import { findWords } from "../dictionary/findWord";
import { firstNames } from "../dictionary/firstNames";
import { getGlossary } from "../dictionary/glossary";
import { getOwn } from "../http/getOwn";
import { ServerError } from "../http/ServerError";
import { getTranslations } from "./getTranslations";
import type { Piece } from "./Piece";
import { type Translator, translators } from "./translators";

/** How a language is written: what a run of words looks like, what stands between them, and how sentences end. */
const alphabetic = { run: /[\p{L}\p{M}\d'’-]+(?: [\p{L}\p{M}\d'’-]+)*/gu, gap: " ", ends: ".!?" };
const chinese = { run: /\p{Script=Han}+/gu, gap: "", ends: "。！？" };
type Writing = typeof alphabetic;

const languageOf = (code: string) => code.toLowerCase().split("-")[0] ?? "";
const writingOf = (code: string): Writing => (languageOf(code) === "zh" ? chinese : alphabetic);

function findTranslator(from: string, to: string): Translator | undefined {
  const pair = `${languageOf(from)}-${languageOf(to)}`;
  return getOwn(translators, pair);
}

export const canTranslate = (from: string, to: string): boolean => findTranslator(from, to) !== undefined;

/** Line breaks, tags, "##" and placeholders such as FIRST_NAME are no text. */
const fixedPart = /(\r?\n|##|<[^<>]*>|\b[A-Z][A-Z\d_]+\b)/;

const vietnameseLetter = /[ăđơưạảãấầẩẫậắằẳẵặẹẻẽếềểễệỉĩịọỏốồổỗộớờởỡợụủũứừửữựỳỵỷỹ]/i;

/** The learner has typed their own language: "con mèo" has nothing to do with a con. */
function isIn(languageCode: string, text: string): boolean {
  const words = text.normalize("NFC").trim().split(/\s+/);
  const isVietnamese = words.filter((word) => vietnameseLetter.test(word)).length * 3 >= words.length;
  return isVietnamese || (getGlossary(languageCode)?.findEnglish(text.trim()) ?? []).length > 0;
}

/** Nothing else is served while a text is translated. */
const MOST_LETTERS = 20_000;

/** Whole sentences that are known, else word by word; nothing when no word is known. */
export function translateText(text: string, from: string, to: string): string | undefined {
  const translator = findTranslator(from, to);
  if (!translator) return undefined;
  if (text.replace(/[^\p{L}\p{M}\d'’-]+/gu, "").length > MOST_LETTERS)
    throw new ServerError("GENERAL__TOO_LARGE", `text: over ${MOST_LETTERS} letters`);
  // A shouted text has no placeholders.
  const isShouted = text === text.toUpperCase() && text !== text.toLowerCase();
  const parts = isShouted ? [text.toLowerCase()] : text.normalize("NFC").split(fixedPart);
  // What the dictionary knows as one has a meaning of its own: a hot dog is no dog.
  const phrase = languageOf(from) === "en" && text.length < 100 ? text.replace(/[.!?\s]+$/, "") : "";
  const isWord = findWords(phrase).length > 0;
  if (isWord && getTranslations(phrase, to).length === 0) return undefined;
  if (languageOf(from) === "en" && !isWord && isIn(to, text)) return undefined;
  let isKnown = false;
  const translate = (sentence: string) => {
    const translation = translateSentence(sentence, translator, writingOf(from), writingOf(to));
    isKnown ||= translation !== undefined;
    return translation ?? sentence;
  };
  const translated = parts.map((part, index) => {
    if (index % 2 === 1) return part;
    // A text that is known as a whole may hold several sentences.
    if (translator.findSentence(part)) return translate(part);
    return part.replace(/[^.!?。！？]+[.!?。！？]*/g, translate);
  });
  return isKnown ? translated.join("").trim() : undefined;
}

function translateSentence(
  sentence: string,
  translator: Translator,
  source: Writing,
  target: Writing,
): string | undefined {
  const known = translator.findSentence(sentence);
  if (known) return /^\s*/.exec(sentence) + known;

  let isKnown = false;
  const words = sentence.trim();
  const arranged = sentence.replace(words, () => translator.expand?.(words) ?? words);
  const translated = arranged.replace(source.run, (run) => {
    const pieces = findPieces(run.split(source.gap), source.gap, translator);
    isKnown ||= pieces.some(({ kind }) => kind);
    return (translator.arrange?.(pieces) ?? pieces).map(({ text }) => text).join(target.gap);
  });
  if (!isKnown) return undefined;
  const ended = translated.replace(/[.!?。！？]$/, (end) => target.ends[source.ends.indexOf(end)] ?? end);
  const isCapital = /^\s*\p{Lu}/u.test(sentence);
  return isCapital ? ended.replace(/\p{L}/u, (letter) => letter.toUpperCase()) : ended;
}

const longestPhrase = 6;

/** "Mark and Anna" are two people, while "Mark the answer" begins with a verb. */
const isPerson = (word: string, next = "") =>
  firstNames.has(word) && /^(and|is|was|has|said|\p{Lu}.*)$/u.test(next);

/** The longest phrases that are known, from the left. */
function findPieces(words: string[], gap: string, translator: Translator): Piece[] {
  const pieces: Piece[] = [];
  const hasOwnCapital = isPerson(words[0] ?? "", words[1]);
  for (let start = 0; start < words.length; ) {
    let length = Math.min(longestPhrase, words.length - start);
    let found: Piece | undefined;
    for (; length > 0; length--) {
      const phrase = words.slice(start, start + length).join(gap);
      // The first word has its capital from the sentence.
      found = translator.findPhrase(
        start === 0 && !hasOwnCapital ? phrase.toLowerCase() : phrase,
        pieces.at(-1)?.kind,
      );
      if (found) break;
    }
    const word = words[start] ?? "";
    // Vietnamese and Chinese have no "the".
    if (length > 1 || word.toLowerCase() !== "the") pieces.push(found ?? { text: word });
    start += Math.max(1, length);
  }
  return pieces;
}
