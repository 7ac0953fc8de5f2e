import { getOtherSpellings } from "@/dictionary/getOtherSpellings";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { getOwn } from "../http/getOwn";
import { firstNames } from "./firstNames";
import { functionWords } from "./functionWords";
import { getGlossaryKinds, getSpellings } from "./glossary";
import { getKindsOfForm, getWordForms, isIrregularVerbForm } from "./inflection";
import { lazy } from "./lazy";
import { remember } from "./remember";
import { usualMeanings } from "./usualMeanings";
import { findSenses, sumUses, type WordSense } from "./wordNet";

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
  /** It is known to be what the word means before anything else. */
  isUsual?: boolean;
}

export interface Word {
  /** The base form: "go" when "went" was looked up. */
  text: string;
  /** None for a word that only the glossary knows. */
  meanings: Meaning[];
  /** What the form that was looked up can be: "booked" is a verb. None for the base form. */
  formKinds: string[];
  /** As it was looked up, in small letters. */
  form: string;
}

const ownMeanings = lazy(() => {
  const names = [...firstNames.keys()].map((name) => `${name} | noun | a first name | My name is ${name}.`);
  const meanings = functionWords
    .trim()
    .split("\n")
    .concat(names)
    .map((row) => {
      const [word = "", kind = "", definition = "", example = ""] = row.split(" | ");
      const meaning = {
        id: `word-${word}-${kind}`,
        kind,
        definition,
        examples: [example],
        synonyms: [],
        uses: 0,
        isUsual: true,
      };
      return { word, meaning };
    });
  return Map.groupBy(meanings, ({ word }) => word);
});

/** To lie in bed and to lie to somebody are two verbs, with forms of their own: what the other verb means. */
const otherVerb: Record<string, RegExp> = {
  lay: /untruth|nói dối|说谎/,
  lain: /untruth|nói dối|说谎/,
  lied: /^(?!.*(untruth|nói dối|说谎))/,
};

/** Whether a base form has this meaning or translation also in the form that was looked up. */
export const keepsMeaning = (form: string, text: string): boolean => !getOwn(otherVerb, form)?.test(text);

const usualByWord = lazy(() => {
  const rows = usualMeanings
    .trim()
    .split("\n")
    .map((row) => row.split(" | "));
  return Map.groupBy(rows, ([word = ""]) => word);
});

/** Whether the definition is what the word means before anything else. */
const isUsualMeaning = (word: string, kind: string, definition: string): boolean =>
  usualByWord()
    .get(word)
    ?.some(([, usualKind, part = ""]) => usualKind === kind && definition.includes(part)) ?? false;

const meaningsPerKind = 6;

/** Nothing that a learner would use by mistake and regret. */
const unkind =
  /\b(offensive|unattractive|slur|disparag\w*|derogatory|vulgar|obscene|prostitute|contemptible|reprehensible)\b/i;

/** The commonest word with definitions that an English word or phrase can be. */
export const findWord = (text: string): Word | undefined =>
  findWords(text).find(({ meanings }) => meanings.length > 0);

/** All that a spelling can be, the commoner first: "saw" is a form of "see", and a word of its own. */
export function findWords(text: string): Word[] {
  const asked = text.normalize("NFKC").trim().replace(/\s+/g, " ").replaceAll("’", "'");
  if (!asked || asked.length > 100) return [];
  const spellings = [asked, ...getOtherSpellings(asked)];
  const spelling =
    spellings.find((other) => getSpellings(other).length > 0) ??
    spellings.find((other) => findSpelling(other.toLowerCase()).length > 0) ??
    asked;
  const words = findSpelling(spelling.toLowerCase());
  // "Polish" is a language before it is a form of "to polish", but "Mark" may begin a sentence, and "aids" help.
  const rank = ({ text }: Word) => {
    if (text === text.toLowerCase()) return 1;
    return text === spelling && !firstNames.has(text) ? 0 : 2;
  };
  return [...words].sort((a, b) => rank(a) - rank(b));
}

const findSpelling = remember((asked): readonly Word[] => {
  const [own, ...others] = readWords(asked);
  const bases = getPossibleBases(asked).flatMap((base) =>
    readWords(base, asked, getKindsOfForm(asked, base)).slice(0, 1),
  );
  const fitting = bases
    .filter((base) => getKinds(base).some((kind) => base.formKinds.includes(kind)))
    .sort((a, b) => countFormUses(b) - countFormUses(a));
  if (!own) {
    // What follows an apostrophe says nothing about the word.
    if (asked.includes("'") && bases[0]) return findSpelling(getPossibleBases(asked)[0] ?? "");
    const [first = bases[0], ...others] = fitting;
    return first ? [first, ...others.filter(isInUse)] : [];
  }
  // "Number" is not "more numb".
  const isDegree = getKinds(own).some((kind) => kind === "adjective" || kind === "adverb");
  const likely = fitting.filter(
    (base) => isInUse(base) && (isDegree || !base.formKinds.includes("adjective")),
  );
  const isCommoner = (base: Word) =>
    (isIrregularVerbForm(asked, base.text) || getSpellings(asked).length === 0) &&
    countFormUses(base) > sumUses(own.meanings);
  return [...likely.filter(isCommoner), own, ...others, ...likely.filter((base) => !isCommoner(base))];
});

/** "Polish" and "polish" are two words. */
function readWords(word: string, form = word, formKinds: string[] = []): Word[] {
  const spellings = getSpellings(word);
  const [sense] = spellings.length > 0 ? [] : findSenses(word);
  const name = sense?.isName ? sense.words.find((other) => other.toLowerCase() === word) : undefined;
  return (spellings.length > 0 ? spellings : [name ?? word]).flatMap((text) => {
    const meanings = keepFitting(getMeanings(text), formKinds).filter(({ definition }) =>
      keepsMeaning(form, definition),
    );
    return meanings.length === 0 && spellings.length === 0 ? [] : [{ text, meanings, formKinds, form }];
  });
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
  countFormUses(word) > 1 || getGlossaryKinds(word.text).some((kind) => word.formKinds.includes(kind));

const getKinds = ({ text, meanings }: Word): string[] => [
  ...getGlossaryKinds(text),
  ...meanings.map(({ kind }) => kind),
];

/** The forms of the word as what it is commonly used: nobody needs the past of "to dog". */
export function getForms(word: Word) {
  const common = [
    ...getGlossaryKinds(word.text),
    ...word.meanings.filter(({ uses }) => uses > 2).map(({ kind }) => kind),
  ];
  return getWordForms(word.text, common.length > 0 ? common : getKinds(word));
}

const getMeanings = remember((headWord): Meaning[] => {
  const word = headWord.toLowerCase();
  const isInGlossary = getSpellings(word).length > 0;
  const own = (ownMeanings().get(headWord) ?? []).map(({ meaning }) => meaning);
  const counts = new Map<string, number>();
  // "Pick it up" is no word of its own: it stands under "pick up".
  const spellings = / \S+ /.test(word) ? [word] : [word, ...getOtherSpellings(word)];
  const spelling = spellings.find((other) => findSenses(other).length > 0);
  const found = findSenses(spelling ?? word);
  const isUsual = ({ partOfSpeech, definition }: WordSense) =>
    isUsualMeaning(headWord, partOfSpeech, definition);
  const senses = [...found.filter(isUsual), ...found.filter((sense) => !isUsual(sense))];
  const meanings = senses.flatMap((sense): Meaning[] => {
    const { id, partOfSpeech: kind, definition, examples, words, uses, isName } = sense;
    // A "med" is no "MEd", and "Hue" no hue. Phrases are what they are with any capitals.
    const isOther = isInGlossary && !/\W/.test(word) && isName !== (headWord !== word);
    if ((isOther || unkind.test(definition)) && !isUsual(sense)) return [];
    // The nouns that look like small words are symbols and abbreviations: "he" for helium.
    if (own.length > 0 && (isName || word.length === 1 || (kind === "noun" && word.length < 3))) return [];
    const count = counts.get(kind) ?? 0;
    counts.set(kind, count + 1);
    if (count >= meaningsPerKind) return [];
    const synonyms = words.filter((other) => other.toLowerCase() !== word);
    const shown = examples.filter(shows(word));
    return [{ id, kind, definition, examples: shown, synonyms, uses, isUsual: isUsual(sense) }];
  });
  // The counts come from old prose: the glossary knows which kind is the usual one today.
  const [usual] = getGlossaryKinds(headWord);
  return [...own, ...meanings.sort((a, b) => Number(b.kind === usual) - Number(a.kind === usual))];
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
