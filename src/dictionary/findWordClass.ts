import { compareText } from "@/core/text/compareText";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

/** The tags of the tagger with the word classes of the dictionaries. A pronoun has the tag of a noun too. */
const CLASSES = [
  // The "back" of "coming back".
  ["Particle", "adverb"],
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

type Tagger = typeof import("compromise/two").default;

/** Behind these stands no verb: it is "your left leg", and "the right to rest". */
const BEFORE_NOUN = /^(an?|the|my|your|his|its|our|their)$/i;
const DEGREE = /^(very|too|less|quite)$/i;

interface Sentence {
  terms: { text: string; tags: string[] }[];
}

/** What an English word is in its sentence: a verb in "Hit the ball", and a noun in "It was a huge hit". */
export function readWordClass(nlp: Tagger, word: string, context: string): string | undefined {
  const sentences: Sentence[] = nlp(context).json({ terms: { text: true, tags: true } });
  const terms = sentences.flatMap((sentence) => sentence.terms);
  const index = terms.findIndex(({ text }) =>
    compareText(removeSpecialCharacters(text), removeSpecialCharacters(word)),
  );
  const wordClass = CLASSES.find(([tag]) => terms[index]?.tags.includes(tag))?.[1];
  const before = terms[index - 1]?.text ?? "";
  // The tagger takes it for a form of "late".
  if (word.toLowerCase() === "later") return "adverb";
  if (wordClass === "verb" && DEGREE.test(before)) return "adjective";
  if ((wordClass !== "verb" && wordClass !== "adverb") || !BEFORE_NOUN.test(before)) return wordClass;
  const after = terms[index + 1]?.tags ?? [];
  // "A very long way".
  if (wordClass === "adverb" && (after.includes("Adjective") || after.includes("Adverb"))) return wordClass;
  return after.includes("Noun") ? "adjective" : "noun";
}

/** The tagger is large, so it is no part of the start: `preloadLookup` fetches it afterwards. */
export async function findWordClass(word: string, context: string): Promise<string | undefined> {
  const { default: nlp } = await import("compromise/two");
  return readWordClass(nlp, word, context);
}
