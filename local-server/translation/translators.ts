import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findChinese } from "../dictionary/chinese";
import { getGlossary, getSpellings } from "../dictionary/glossary";
import { lazy } from "../dictionary/lazy";
import { sentences } from "../vietnamese/sentences";
import { arrangeEnglish } from "./arrangeEnglish";
import { arrangeVietnamese } from "./arrangeVietnamese";
import { getTranslations } from "./getTranslations";
import type { Piece } from "./Piece";

export interface Translator {
  /** Takes a word or phrase, and what kind of word stands before it. */
  findPhrase(phrase: string, previousKind?: string): Piece | undefined;
  findSentence(sentence: string): string | undefined;
  /** Writes out what the language joins, and puts the words in the order of the other one. */
  expand?(sentence: string): string;
  arrange?(pieces: Piece[]): Piece[];
}

type Language = "en" | "vi" | "zh";

/** Tried only where a run begins: from within, a long run of spaces would take the square of its length. */
const ending = /(?<![.!?。！？\s])[.!?。！？\s]+$/;
const toKey = (sentence: string) => sentence.toLowerCase().trimStart().replace(ending, "");

function createSentenceFinder(from: Language, to: Language): Translator["findSentence"] {
  const translations = lazy(
    () => new Map(sentences.map((sentence) => [toKey(sentence[from] ?? ""), sentence[to]])),
  );
  return (sentence) => translations().get(toKey(sentence));
}

/** They stay as they are when the rest is translated. */
const vietnameseParticles = { ongoing: "đang", done: "đã", isSo: "không", isIt: "phải không" };
const chineseParticles = { ongoing: "在", done: "", isSo: "吗", isIt: "吗" };
const particles = new Set([...Object.values(vietnameseParticles), ...Object.values(chineseParticles)]);

/** By "from-to". */
export const translators: Readonly<Record<string, Translator>> = {
  "en-vi": {
    findSentence: createSentenceFinder("en", "vi"),
    expand: (sentence) => arrangeEnglish(sentence, vietnameseParticles),
    findPhrase: (phrase, previousKind) => findTranslation(phrase, "vi", previousKind),
    arrange: arrangeVietnamese,
  },
  "vi-en": {
    findSentence: createSentenceFinder("vi", "en"),
    findPhrase: (phrase) => {
      const [word] = getGlossary("vi")?.findEnglish(phrase) ?? [];
      return word === undefined ? undefined : { text: word, kind: "word" };
    },
  },
  "en-zh": {
    findSentence: createSentenceFinder("en", "zh"),
    expand: (sentence) => arrangeEnglish(sentence, chineseParticles),
    findPhrase: (phrase, previousKind) => findTranslation(phrase, "zh", previousKind),
    arrange: arrangeChinese,
  },
  "zh-en": {
    findSentence: createSentenceFinder("zh", "en"),
    findPhrase: (phrase) => {
      const [meaning] = withoutRemarks(findChinese(phrase)[0]?.meanings[0] ?? "").split("; ");
      return meaning ? { text: meaning.replace(/^to /, ""), kind: "word" } : undefined;
    },
  },
};

function findTranslation(phrase: string, to: string, previousKind?: string): Piece | undefined {
  if (particles.has(phrase)) return { text: phrase, kind: "particle" };
  // Most runs of words are no phrase, so they are spared the search of the whole dictionary.
  const forms = phrase.includes(" ") ? [phrase, ...getPossibleBases(phrase.toLowerCase())] : [];
  if (forms.length > 0 && !forms.some((form) => getSpellings(form).length > 0)) return undefined;
  // "Seeing you" is no greeting.
  const isForm = forms.length > 0 && getSpellings(phrase).length === 0;
  const groups = getTranslations(phrase, to).filter(({ type }) => !isForm || type !== "exclamation");
  const [usual] = groups;
  // "I love", but "my love" and "a huge hit".
  const isVerb = previousKind === "pronoun" || previousKind === "particle";
  const isNoun = previousKind === "determiner" || previousKind === "adjective";
  const fitting =
    groups.find(({ headWord }) => headWord === phrase && phrase !== phrase.toLowerCase()) ??
    (isVerb ? groups.find(({ type }) => type === "verb") : undefined) ??
    (isNoun && usual?.type === "verb" ? groups.find(({ type }) => type !== "verb") : undefined);
  const { type, translations: [first] = [] } = fitting ?? usual ?? {};
  return first && { text: withoutRemarks(first[0]), kind: type || "word" };
}

/** "天气很好", where English says "is", and "在桌子上", where it says "on the table". */
function arrangeChinese(pieces: Piece[]): Piece[] {
  const isDescribed = (index: number) =>
    pieces[index - 1]?.text === "是" &&
    pieces[index]?.kind === "adjective" &&
    pieces[index + 1]?.kind !== "noun";
  /** What stands behind the next noun. */
  let rest = "";
  return pieces.map(({ text, kind }, index) => {
    if (isDescribed(index + 1)) return { text: "很", kind };
    if (isDescribed(index)) return { text: text.replace(/的$/, ""), kind };
    const [start = "", end = ""] = text.split("…");
    const isLast = index === pieces.length - 1;
    const closed = kind === "noun" || isLast ? start + rest : start;
    if (closed !== start) rest = "";
    rest ||= isLast ? "" : end;
    return { text: closed, kind };
  });
}

const withoutRemarks = (text: string) => text.replace(/\s*\([^)]*\)/g, "").trim();
