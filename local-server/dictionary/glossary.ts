import { readFileSync } from "node:fs";
import { firstNames } from "./firstNames";
import { getFrequencyRank } from "./frequency";
import { lazy } from "./lazy";

interface Translation {
  /** "noun", "verb", "conjunction" ... */
  kind: string;
  texts: string[];
}

const kinds: Record<string, string> = {
  n: "noun",
  v: "verb",
  adj: "adjective",
  adv: "adverb",
  pron: "pronoun",
  prep: "preposition",
  conj: "conjunction",
  det: "determiner",
  num: "number",
  excl: "exclamation",
  short: "contraction",
};

/** English words and phrases in another language. */
export interface Glossary {
  /** By head word, with its capitals and accents: "polish" and "Polish" are two words. */
  translations: ReadonlyMap<string, Translation[]>;
  /** The English words for a translation: first those whose usual meaning it is, the frequent ones before. */
  findEnglish(translation: string): string[];
}

/**
 * A line of the file reads "book: n quyển sách; v đặt trước": the usual word class first, and within each the usual
 * meaning.
 */
const readGlossary = (path: string, explainName: (name: string, chinese: string) => string) =>
  lazy((): Glossary => {
    const lines = readFileSync(path, "utf8").trim().split(/\r?\n/);
    const translations = new Map([
      ...lines.map((line): [string, Translation[]] => {
        const [word = "", groups = ""] = line.split(": ");
        return [word, groups.split("; ").map(toTranslation)];
      }),
      ...[...firstNames].map(([name, chinese]): [string, Translation[]] => [
        name,
        [{ kind: "noun", texts: [explainName(name, chinese)] }],
      ]),
    ]);
    const englishWords = lazy(() => sortEnglishWords(translations));
    return { translations, findEnglish: (text) => englishWords().get(text.toLowerCase()) ?? [] };
  });

function toTranslation(group: string): Translation {
  const [, abbreviation = "", texts = ""] = /^(\w+) (.+)$/.exec(group) ?? [];
  const kind = kinds[abbreviation];
  if (!kind) throw new Error(`No word class in the glossary's "${group}"`);
  return { kind, texts: texts.split(", ") };
}

/** Chinese marks what describes: "漂亮" is said for "漂亮的" too. */
export const toBareForm = (text: string, kind: string): string =>
  kind === "adjective" || kind === "adverb" ? text.replace(/(?<=\p{Script=Han})[的地]$/u, "") : text;

/** The usual word for it has hardly any other meaning: "ăn" is "eat", though one can "have" a cake. */
function sortEnglishWords(translations: Glossary["translations"]): Map<string, string[]> {
  const pairs = [...translations]
    .flatMap(([word, groups]) => {
      const meanings = groups.flatMap(({ kind, texts }) => texts.map((text) => ({ kind, text })));
      // Not "Dr" and "gonna" first.
      const isPlain = !meanings.some(
        ({ kind }) => kind === "contraction" || (kind === "noun" && word !== word.toLowerCase()),
      );
      const rank = Math.min(getFrequencyRank(word) + 1, 100_000) * meanings.length * (isPlain ? 1 : 4);
      return meanings.flatMap(({ kind, text }, place) =>
        [...new Set([text, toBareForm(text, kind)])].map((form) => ({
          word,
          text: form.toLowerCase(),
          rank: place === 0 ? rank : rank * 20,
        })),
      );
    })
    .sort((a, b) => a.rank - b.rank);
  const groups = [...Map.groupBy(pairs, ({ text }) => text)];
  return new Map(groups.map(([text, group]) => [text, [...new Set(group.map(({ word }) => word))]]));
}

const glossaries = {
  vi: readGlossary("local-server/vietnamese/glossary.txt", (name) => `${name} (tên người)`),
  zh: readGlossary("local-server/dictionary/chinese.txt", (_, chinese) => `${chinese} (人名)`),
};

/** By the code of the language: "vi", "zh-CN". */
export function getGlossary(languageCode: string): Glossary | undefined {
  const [language = ""] = languageCode.toLowerCase().split("-");
  return language === "vi" || language === "zh" ? glossaries[language]() : undefined;
}

const spellingsByWord = lazy(() => {
  const words = new Set([glossaries.vi, glossaries.zh].flatMap((read) => [...read().translations.keys()]));
  // Small letters come behind the capitals, and "polish" before "Polish".
  return Map.groupBy([...words].sort().reverse(), (word) => word.toLowerCase());
});

/** The head words that differ from the given one in their capitals only. */
export const getSpellings = (word: string): string[] => spellingsByWord().get(word.toLowerCase()) ?? [];

/** All of them, in small letters. */
export const getGlossaryWords = (): string[] => [...spellingsByWord().keys()].sort();

/** What the word is, the usual word class first; none for a word that the glossaries don't have. */
export const getGlossaryKinds = (word: string): string[] =>
  (glossaries.vi().translations.get(word) ?? glossaries.zh().translations.get(word) ?? []).map(
    ({ kind }) => kind,
  );
