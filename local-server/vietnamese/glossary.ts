import { readFileSync } from "node:fs";
import { lazy } from "../dictionary/lazy";

export interface Meaning {
  /** "noun", "phrasal verb", "conjunction" ... */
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

/**
 * English words with what they mean in Vietnamese. A line of the file reads "book: n quyển sách; v đặt trước":
 * the usual word class first, and within each the usual meaning.
 */
export const glossary = lazy((): ReadonlyMap<string, Meaning[]> => {
  const lines = readFileSync("local-server/vietnamese/glossary.txt", "utf8").trim().split(/\r?\n/);
  return new Map(
    lines.map((line) => {
      const [word = "", groups = ""] = line.split(": ");
      return [word.toLowerCase(), groups.split("; ").map(toMeaning)];
    }),
  );
});

function toMeaning(group: string): Meaning {
  const [, abbreviation = "", texts = ""] = /^(\w+) (.+)$/.exec(group) ?? [];
  const kind = kinds[abbreviation];
  if (!kind) throw new Error(`No word class in the glossary's "${group}"`);
  return { kind, texts: texts.split(", ") };
}
