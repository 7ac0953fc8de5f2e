import { getPossibleBases } from "../getPossibleBases";

/** A word of an English sentence. "Don't" and "she's" are two. */
export interface SentenceWord {
  /** In small letters, and in full: "will" for "'ll". */
  text: string;
  /** The word and all that it may be a form of. */
  forms: readonly string[];
  /** Where the written word stands in the sentence. */
  start: number;
  end: number;
  /** What the tagger says of it; nothing without one. */
  tags: readonly string[];
  isCapital: boolean;
  /** A mark or the end of the sentence stands behind it. */
  endsClause: boolean;
}

const WORD = /[\p{L}\p{M}\p{N}]+(?:['-][\p{L}\p{M}\p{N}]+)*/gu;
const SHORT_FORM = /^(.+?)(n't|'(?:s|m|re|ve|ll|d))$/;
const FULL_FORMS: Readonly<Record<string, string>> = {
  "n't": "not",
  "'m": "am",
  "'re": "are",
  "'ve": "have",
  "'ll": "will",
  "'d": "would",
};
const CUT_VERBS: Readonly<Record<string, string>> = { ca: "can", wo: "will", sha: "shall" };

/** "Can't" is "can not". An "'s" stays: it may be "is", "has" or a possessive. */
export function spellOut(word: string): string[] {
  if (word === "cannot") return ["can", "not"];
  const [, verb = "", end = ""] = SHORT_FORM.exec(word) ?? [];
  if (!end) return [word];
  return [CUT_VERBS[verb] ?? verb, FULL_FORMS[end] ?? end];
}

/** "His" and "her" only look like forms of "hi" and "he", "used" like one of "us". */
const NO_BASE = /^(he|her|hi|it|my|our|she|thi|they|us|we|you|your)$/;

function getForms(text: string, isPossessive: boolean, tags: readonly string[]): readonly string[] {
  if (text === "would") return [text, "had", "have"];
  if (text !== "'s") return [text, ...getPossibleBases(text).filter((base) => !NO_BASE.test(base))];
  if (isPossessive) return [text];
  // "That's just talk" can't be "has"; "she's just left" can.
  return tags.includes("Copula") ? [text, "is", "be"] : [text, "is", "be", "has", "have"];
}

/** The tags of the words that begin at these places. */
export type TagsByPlace = ReadonlyMap<number, readonly (readonly string[])[]>;

export function readSentence(sentence: string, tagsByPlace?: TagsByPlace): readonly SentenceWord[] {
  const written = sentence.replaceAll("’", "'");
  return [...written.matchAll(WORD)].flatMap(({ 0: word, index: start }) => {
    const end = start + word.length;
    const parts = spellOut(word.toLowerCase());
    const tags = tagsByPlace?.get(start) ?? [];
    const endsClause = /^["')\]]*(?:[.,;:!?…–—]|\s*$)/.test(written.slice(end));
    return parts.map((text, part) => ({
      text,
      // The tagger takes "he's" for two words, and "Tom's" for one.
      forms: getForms(text, tags.length === 1, tags[part] ?? []),
      start,
      end,
      isCapital: /^\p{Lu}/u.test(word),
      tags: tags[part] ?? [],
      endsClause: endsClause && part === parts.length - 1,
    }));
  });
}
