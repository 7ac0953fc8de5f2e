import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findWord, findWords } from "../dictionary/findWord";
import { getFrequentWords } from "../dictionary/frequency";
import { getKnownWords, getSpellings } from "../dictionary/learnersDictionary";

/** The words and phrases of the glossaries, then the most frequent others, in lower case. */
export function* getHeadWords(count: number): Generator<string> {
  const words = new Set(getKnownWords());
  for (const word of words) {
    yield word;
    // "Polish" opens on another word than "polish", and "AIDS" than "aids".
    const [first] = findWords(word);
    yield* getSpellings(word).filter(
      (spelling) => spelling !== word && findWords(spelling)[0]?.text !== first?.text,
    );
  }
  for (const frequent of getFrequentWords()) {
    if (words.size >= count) return;
    const word = findWord(frequent)?.text.toLowerCase();
    if (!word || words.has(word)) continue;
    words.add(word);
    yield word;
  }
}

/**
 * The forms of the head words that need a row of their own. `guess` is the head word that the app would take a form
 * for: it finds "walked" by itself, but would go from "hoping" to "hop", and from "leaves" to only one of two words.
 */
export function* getUnclearForms(
  headWords: ReadonlySet<string>,
  guess: (form: string) => string | undefined,
): Generator<string> {
  for (const frequent of getFrequentWords()) {
    const form = frequent.toLowerCase();
    if (headWords.has(form) || !getPossibleBases(form).some((base) => headWords.has(base))) continue;
    if (describe(form) !== describe(guess(form) ?? "")) yield form;
  }
}

/** The words that it is, each with the kind that it opens on. */
const describe = (spelling: string) =>
  findWords(spelling)
    .map(({ text, meanings }) => `${text} ${meanings[0]?.kind}`)
    .join();
