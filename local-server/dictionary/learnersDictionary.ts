import { readFileSync } from "node:fs";
import { firstNames } from "./firstNames";
import { lazy } from "./lazy";
import { remember } from "./remember";
import { wordClasses } from "./wordClasses";

/** What the dictionary translates into. */
export type Language = "vi" | "zh";

/** One meaning of an English word or phrase, with all that is said of it. */
export interface Meaning {
  /** With its capitals: "polish" and "Polish" are two words. */
  word: string;
  /** "noun", "verb", "conjunction" ... */
  kind: string;
  definition: string;
  example: string;
  /** Words for this meaning alone, the one that fits the example first. */
  translations: Record<Language, string[]>;
  exampleTranslation: Record<Language, string>;
  /**
   * What speaks for this meaning and against the word's others, the strongest first: words that often stand in the same
   * sentence ("bus"), and patterns in which `_` is the word in any form with what is right beside it ("half _", "_ the
   * bank"). `_` alone stands for the meaning that is nearly always the one. After "+" stands a kind of word: verb,
   * verb-ing, participle, noun, adjective, adverb, number, person, place, food, time, that, question word, or the end of the sentence.
   */
  signs: string[];
}

/**
 * By their head word. A line reads "word | class | definition | example | Vietnamese | Chinese | example in Vietnamese |
 * example in Chinese | signs", the last only where the word has several meanings.
 */
const linesByWord = lazy((): ReadonlyMap<string, readonly string[]> => {
  const lines = readFileSync("local-server/dictionary/dictionary.txt", "utf8").trim().split("\n");
  return Map.groupBy(lines, (line) => line.slice(0, line.indexOf(" | ")));
});

/** The verb that a line only leads to: "past of "leave"". */
const readVerb = (line: string) => /^[\w']+ \| v \| [^|]*(?:past of |\(from )"(\w+)"/.exec(line)?.[1];

/** The meanings of a head word, the usual one first. */
export const readMeanings = remember((word): readonly Meaning[] =>
  (linesByWord().get(word) ?? []).filter((line) => !readVerb(line)).map(toMeaning),
);

/** All meanings by their head word. To look one word up takes less: `readMeanings`. */
export const learnersDictionary = lazy(
  (): ReadonlyMap<string, readonly Meaning[]> =>
    new Map([...linesByWord().keys()].map((word) => [word, readMeanings(word)])),
);

interface VerbForm {
  verb: string;
  /** What speaks for the verb where the form is also a word of its own: "left" is a side too. */
  signs: string[];
  /** It is mostly the verb: "saw" is rarely a tool. */
  isUsual: boolean;
}

/** What a head word is besides as the form of a verb. */
export function getVerbForm(word: string): VerbForm | undefined {
  const lines = linesByWord().get(word) ?? [];
  const index = lines.findIndex(readVerb);
  const line = lines[index];
  const verb = line && readVerb(line);
  return verb ? { verb, signs: toMeaning(line).signs, isUsual: index === 0 } : undefined;
}

function toMeaning(line: string): Meaning {
  const [
    word = "",
    kind = "",
    definition = "",
    example = "",
    vi = "",
    zh = "",
    exampleVi = "",
    exampleZh = "",
    signs,
  ] = line.split(" | ");
  const name = wordClasses[kind];
  if (!name || !exampleZh) throw new Error(`The dictionary can't read "${line}"`);
  return {
    word,
    kind: name,
    definition,
    example,
    translations: { vi: vi.split(", "), zh: zh.split(", ") },
    exampleTranslation: { vi: exampleVi, zh: exampleZh },
    signs: signs?.split(", ") ?? [],
  };
}

const spellings = lazy(() => {
  const words = new Set([...linesByWord().keys(), ...firstNames.keys()]);
  // Small letters come behind the capitals, and "polish" before "Polish".
  return Map.groupBy([...words].sort().reverse(), (word) => word.toLowerCase());
});

/** The head words, and first names, that differ from the given one in their capitals only. */
export const getSpellings = (word: string): string[] => spellings().get(word.toLowerCase()) ?? [];

/** All of them, in small letters. */
export const getKnownWords = (): string[] => [...spellings().keys()].sort();

/** Chinese marks what describes: "漂亮" is said for "漂亮的" too. */
export const toBareForm = (text: string, kind: string): string =>
  kind === "adjective" || kind === "adverb" ? text.replace(/(?<=\p{Script=Han})[的地]$/u, "") : text;

/** The head words by each of their translations, in small letters. */
const indexTranslations = (language: Language) =>
  lazy((): ReadonlyMap<string, ReadonlySet<string>> => {
    const words = new Map<string, Set<string>>();
    for (const [word, lines] of linesByWord())
      for (const line of lines) {
        if (readVerb(line)) continue;
        const [, kind = "", , , vi = "", zh = ""] = line.split(" | ", 6);
        for (const text of (language === "vi" ? vi : zh).toLowerCase().split(", "))
          for (const form of new Set([text, toBareForm(text, wordClasses[kind] ?? "")])) {
            const known = words.get(form);
            if (known) known.add(word);
            else words.set(form, new Set([word]));
          }
      }
    return words;
  });

/** The head words that have a translation among theirs, in small letters. */
export const wordsByTranslation: Readonly<Record<Language, () => ReadonlyMap<string, ReadonlySet<string>>>> =
  {
    vi: indexTranslations("vi"),
    zh: indexTranslations("zh"),
  };
