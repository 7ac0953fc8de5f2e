import { compareText } from "@/core/text/compareText";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

/** The tags of the tagger with the word classes of the dictionaries. A pronoun has the tag of a noun too. */
const CLASSES = [
  ["Pronoun", "pronoun"],
  ["Preposition", "preposition"],
  ["Conjunction", "conjunction"],
  ["Determiner", "determiner"],
  ["Expression", "exclamation"],
  ["Adverb", "adverb"],
  ["Adjective", "adjective"],
  ["Verb", "verb"],
  ["Noun", "noun"],
] as const;

type Tagger = typeof import("compromise").default;

interface Sentence {
  terms: { text: string; tags: string[] }[];
}

/** What an English word is in its sentence: a verb in "Hit the ball", and a noun in "It was a huge hit". */
export function readWordClass(nlp: Tagger, word: string, context: string): string | undefined {
  const sentences: Sentence[] = nlp(context).json({ terms: { text: true, tags: true } });
  const term = sentences
    .flatMap(({ terms }) => terms)
    .find(({ text }) => compareText(removeSpecialCharacters(text), removeSpecialCharacters(word)));
  return CLASSES.find(([tag]) => term?.tags.includes(tag))?.[1];
}

/** The tagger is large, so it is no part of the start: `preloadLookup` fetches it afterwards. */
export async function findWordClass(word: string, context: string): Promise<string | undefined> {
  const { default: nlp } = await import("compromise");
  return readWordClass(nlp, word, context);
}
