import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { glossary } from "../vietnamese/glossary";
import { functionWords } from "./functionWords";
import { getKindsOfForm, getWordForms, isIrregularVerbForm } from "./inflection";
import { lazy } from "./lazy";
import { remember } from "./remember";
import { findSenses, sumUses } from "./wordNet";

interface Meaning {
  id: string;
  /** "noun", "verb", "preposition" ... */
  kind: string;
  definition: string;
  examples: string[];
  /** Other words for it. */
  synonyms: string[];
  /** How often it was met in real texts. */
  uses: number;
}

export interface Word {
  /** The base form: "go" when "went" was looked up. */
  text: string;
  /** None for a word that only the glossary knows. */
  meanings: Meaning[];
  /** What the form that was looked up can be: "booked" is a verb. None for the base form. */
  formKinds: string[];
}

const smallWords = lazy(() => {
  const meanings = functionWords
    .trim()
    .split("\n")
    .map((row) => {
      const [word = "", kind = "", definition = "", example = ""] = row.split(" | ");
      const meaning = {
        id: `word-${word}-${kind}`,
        kind,
        definition,
        examples: [example],
        synonyms: [],
        uses: 0,
      };
      return { word: word.toLowerCase(), meaning };
    });
  return Map.groupBy(meanings, ({ word }) => word);
});

const meaningsPerKind = 6;

/** Nothing that a learner would use by mistake and regret. */
const unkind =
  /\b(offensive|unattractive|slur|disparag\w*|derogatory|vulgar|obscene|prostitute|contemptible|reprehensible)\b/i;

/** The commonest word with definitions that an English word or phrase can be. */
export const findWord = (text: string): Word | undefined =>
  findWords(text).find(({ meanings }) => meanings.length > 0);

/** All that a spelling can be, the commoner first: "saw" is a form of "see", and a word of its own. */
export function findWords(text: string): Word[] {
  const asked = text.normalize("NFC").trim().replace(/\s+/g, " ").replaceAll("’", "'").toLowerCase();
  if (!asked || asked.length > 100) return [];
  const own = readWord(asked);
  const bases = getPossibleBases(asked).flatMap((base) => readWord(base, getKindsOfForm(asked, base)) ?? []);
  const fitting = bases
    .filter((base) => getKinds(base).some((kind) => base.formKinds.includes(kind)))
    .sort((a, b) => countFormUses(b) - countFormUses(a));
  if (!own) {
    // What follows an apostrophe says nothing about the word.
    if (asked.includes("'") && bases[0]) return findWords(getPossibleBases(asked)[0] ?? "");
    const [first = bases[0], ...others] = fitting;
    return first ? [first, ...others.filter(isInUse)] : [];
  }
  // "Number" is not "more numb".
  const isDegree = getKinds(own).some((kind) => kind === "adjective" || kind === "adverb");
  const likely = fitting.filter(
    (base) => isInUse(base) && (isDegree || !base.formKinds.includes("adjective")),
  );
  const isCommoner = (base: Word) =>
    (isIrregularVerbForm(asked, base.text) || !glossary().has(asked)) &&
    countFormUses(base) > sumUses(own.meanings);
  return [...likely.filter(isCommoner), own, ...likely.filter((base) => !isCommoner(base))];
}

function readWord(word: string, formKinds: string[] = []): Word | undefined {
  const meanings = keepFitting(getMeanings(word), formKinds);
  if (meanings.length === 0 && !glossary().has(word)) return undefined;
  return { text: word.replace(/^i(?=$|')/, "I"), meanings, formKinds };
}

/** Those of the given kinds, or all where there are none: "went" is never the noun "go". */
export function keepFitting<Item extends { kind: string }>(items: Item[], kinds: string[]): Item[] {
  const fitting = items.filter(({ kind }) => kinds.includes(kind));
  return fitting.length > 0 ? fitting : items;
}

const countFormUses = ({ meanings, formKinds }: Word) =>
  sumUses(meanings.filter(({ kind }) => formKinds.includes(kind)));

/** "Evening" could be a form of "to even", but never is. */
const isInUse = (word: Word) =>
  countFormUses(word) > 1 ||
  (glossary().get(word.text) ?? []).some(({ kind }) => word.formKinds.includes(kind));

const getKinds = ({ text, meanings }: Word): string[] =>
  [...(glossary().get(text.toLowerCase()) ?? []), ...meanings].map(({ kind }) => kind);

/** The forms of the word as what it is commonly used: nobody needs the past of "to dog". */
export function getForms(word: Word) {
  const common = [
    ...(glossary().get(word.text.toLowerCase()) ?? []),
    ...word.meanings.filter(({ uses }) => uses > 2),
  ].map(({ kind }) => kind);
  return getWordForms(word.text, common.length > 0 ? common : getKinds(word));
}

const getMeanings = remember((word): Meaning[] => {
  const small = (smallWords().get(word) ?? []).map(({ meaning }) => meaning);
  const counts = new Map<string, number>();
  const meanings = findSenses(word).flatMap((sense): Meaning[] => {
    const { id, partOfSpeech: kind, definition, examples, words, uses, isName } = sense;
    if (unkind.test(definition)) return [];
    // The nouns that look like small words are symbols and abbreviations: "he" for helium.
    if (small.length > 0 && (isName || word.length === 1 || (kind === "noun" && word.length < 3))) return [];
    const count = counts.get(kind) ?? 0;
    counts.set(kind, count + 1);
    if (count >= meaningsPerKind) return [];
    const synonyms = words.filter((other) => other.toLowerCase() !== word);
    return [{ id, kind, definition, examples: examples.filter(shows(word)), synonyms, uses }];
  });
  // The counts come from old prose: the glossary knows which kind is the usual one today.
  const usual = glossary().get(word)?.[0]?.kind;
  return [...small, ...meanings.sort((a, b) => Number(b.kind === usual) - Number(a.kind === usual))];
});

/** Examples are shared by all words with a meaning: "We travelled to Rome" says nothing about "go". */
const shows = (word: string) => (example: string) => {
  const text = example.toLowerCase();
  const [first = ""] = word.split(" ");
  const isForm = (other: string) => other === first || getPossibleBases(other).includes(first);
  return text.includes(word) || (text.match(/[a-z']+/g) ?? []).some(isForm);
};

/** Word by word, and the kinds of each in the order of their first meaning. */
export const groupMeanings = (words: Word[]) =>
  words.flatMap(({ text: headWord, meanings }) =>
    [...Map.groupBy(meanings, ({ kind }) => kind)].map(([kind, group]) => ({
      headWord,
      kind,
      meanings: group,
    })),
  );
