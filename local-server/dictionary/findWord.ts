import { getOtherSpellings } from "@/dictionary/getOtherSpellings";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { getOwn } from "../http/getOwn";
import { findSynonyms } from "./findSynonyms";
import { firstNames } from "./firstNames";
import { getKindsOfForm, getWordForms } from "./inflection";
import { getSpellings, getVerbForm, type Meaning, readMeanings } from "./learnersDictionary";
import { remember } from "./remember";
import { findSenses, sumUses } from "./wordNet";

/** What a word means. */
interface WordMeaning {
  id: string;
  /** "noun", "verb", "preposition" ... */
  kind: string;
  definition: string;
  examples: string[];
  /** Other words for it. */
  readonly synonyms: string[];
  /** What the learner's dictionary tells besides; rare words are only explained. */
  entry?: Meaning;
}

export interface Word {
  /** The base form: "go" when "went" was looked up. */
  text: string;
  /** The usual one first. */
  meanings: WordMeaning[];
  /** What the form that was looked up can be: "booked" is a verb. None for the base form. */
  formKinds: string[];
  /** As it was looked up, in small letters. */
  form: string;
}

/** To lie in bed and to lie to somebody are two verbs, with forms of their own: what the other verb means. */
const otherVerb: Record<string, RegExp> = {
  lay: /isn't true/,
  lain: /isn't true/,
  lied: /be flat/,
};

/** Nothing that a learner would use by mistake and regret. */
const unkind =
  /\b(offensive|unattractive|slur|disparag\w*|derogatory|vulgar|obscene|prostitute|contemptible|reprehensible)\b/i;

/** The commonest word that an English word or phrase can be. */
export const findWord = (text: string): Word | undefined => findWords(text)[0];

/** All that a spelling can be, the commoner first: "saw" is a form of "see", and a word of its own. */
export function findWords(text: string): Word[] {
  const asked = text.normalize("NFKC").trim().replace(/\s+/g, " ").replaceAll("’", "'");
  if (!asked || asked.length > 100) return [];
  const spellings = [asked, ...getOtherSpellings(asked)];
  const spelling =
    spellings.find((other) => getSpellings(other).length > 0) ??
    spellings.find((other) => findSpelling(other.toLowerCase()).length > 0) ??
    asked;
  // "Polish" is a language before it is a form of "to polish", but "Mark" may begin a sentence, and "aids" help.
  const rank = ({ text }: Word) => {
    if (text === text.toLowerCase()) return 1;
    return text === spelling && !firstNames.has(text) ? 0 : 2;
  };
  return [...findSpelling(spelling.toLowerCase())].sort((a, b) => rank(a) - rank(b));
}

const isKnown = ({ text }: Word) => getSpellings(text).length > 0;

const findSpelling = remember((asked): readonly Word[] => {
  const own = getSpellings(asked).flatMap((text) => toWord(text, asked));
  const bare = asked.replace(/'(s|re|ve|ll|d)?$/, "");
  if (own.length === 0 && bare !== asked) {
    const words = findSpelling(bare);
    if (words.some(isKnown)) return words;
  }
  const bases = getPossibleBases(asked).flatMap((base) =>
    getSpellings(base)
      .slice(0, 1)
      .flatMap((text) => toWord(text, asked, getKindsOfForm(asked, base))),
  );
  const fitting = bases.filter(({ meanings, formKinds }) =>
    meanings.some(({ kind }) => formKinds.includes(kind)),
  );
  const sorted = fitting.length > 1 ? fitting.sort((a, b) => countFormUses(b) - countFormUses(a)) : fitting;
  if (own.length === 0) {
    if (sorted.length > 0) return sorted;
    const rare = [asked, ...getPossibleBases(asked)].flatMap((base) => readSenses(base, asked));
    return rare.length > 0 ? rare.slice(0, 1) : bases.slice(0, 1);
  }
  const { verb, signs = [], isUsual } = getVerbForm(asked) ?? {};
  const others = sorted
    // "Number" is not "more numb", and "lighter" has been said.
    .filter(({ formKinds }) => !formKinds.includes("adjective"))
    .flatMap((word) => withoutSaid(word.text === verb ? addSigns(word, signs) : word, own));
  const isFirst = (base: Word) => (base.text === verb ? isUsual : isFarCommoner(base, own));
  return [...others.filter(isFirst), ...own, ...others.filter((base) => !isFirst(base))];
});

/** "People" says already what "person" means. */
function withoutSaid(base: Word, own: Word[]): Word[] {
  const said = own.flatMap(({ meanings }) => meanings);
  const meanings = base.meanings.filter(({ entry }) => !said.some((other) => isAlike(entry, other.entry)));
  return meanings.length > 0 ? [{ ...base, meanings }] : [];
}

const isAlike = (one?: Meaning, other?: Meaning) =>
  one?.kind === other?.kind &&
  (["vi", "zh"] as const).every((to) =>
    one?.translations[to].some((text) => other?.translations[to].includes(text)),
  );

/** Nearly everybody who says "saying" or "looks" means the verb. */
const isFarCommoner = (base: Word, own: Word[]): boolean =>
  own.every(
    ({ text, meanings }) =>
      findSenses(text).some(({ partOfSpeech }) => partOfSpeech === meanings[0]?.kind) &&
      countFormUses(base) > 15 * (sumUses(findSenses(text)) + 3),
  );

const addSigns = (word: Word, signs: string[]): Word => ({
  ...word,
  meanings: word.meanings.map(({ entry, ...meaning }) => ({
    ...meaning,
    entry: entry && { ...entry, signs: [...entry.signs, ...signs] },
  })),
});

function toWord(text: string, form: string, formKinds: string[] = []): Word[] {
  const meanings = keepFitting(getMeanings(text), formKinds).filter(
    ({ definition }) => !getOwn(otherVerb, form)?.test(definition),
  );
  return meanings.length > 0 ? [{ text, meanings, formKinds, form }] : [];
}

/** Those of the given kinds, or all where there are none: "went" is never the noun "go". */
function keepFitting<Item extends { kind: string }>(items: Item[], kinds: string[]): Item[] {
  const fitting = items.filter(({ kind }) => kinds.includes(kind));
  return fitting.length > 0 ? fitting : items;
}

const countFormUses = ({ text, formKinds }: Word) =>
  sumUses(findSenses(text).filter(({ partOfSpeech }) => formKinds.includes(partOfSpeech)));

/** The forms of the word as what it is commonly used: nobody needs the past of "to dog". */
export const getForms = ({ text }: Word) =>
  getWordForms(text, [...new Set(getMeanings(text).map(({ kind }) => kind))]);

const getMeanings = remember((headWord): WordMeaning[] => {
  const entries = readMeanings(headWord);
  if (entries.length === 0 && firstNames.has(headWord))
    return [
      {
        id: `word-${headWord}`,
        kind: "noun",
        definition: "a first name",
        examples: [`My name is ${headWord}.`],
        synonyms: [],
      },
    ];
  return entries.map((entry, index) => ({
    id: `word-${headWord}-${index}`,
    kind: entry.kind,
    definition: entry.definition,
    examples: [entry.example],
    get synonyms() {
      return findSynonyms(entry);
    },
    entry,
  }));
});

const sensesPerKind = 6;

/** A word that the learner's dictionary lacks. */
function readSenses(word: string, form: string): Word[] {
  const formKinds = form === word ? [] : getKindsOfForm(form, word);
  const counts = new Map<string, number>();
  const senses = findSenses(word);
  const meanings = senses.flatMap((sense): WordMeaning[] => {
    const { id, partOfSpeech: kind, definition, examples, words } = sense;
    const count = counts.get(kind) ?? 0;
    counts.set(kind, count + 1);
    if (count >= sensesPerKind || unkind.test(definition)) return [];
    const synonyms = words.filter((other) => other.toLowerCase() !== word);
    return [{ id, kind, definition, examples: examples.filter(shows(word)), synonyms }];
  });
  const [first] = senses;
  const name = first?.isName ? first.words.find((other) => other.toLowerCase() === word) : undefined;
  const fitting = keepFitting(meanings, formKinds);
  return fitting.length > 0 ? [{ text: name ?? word, meanings: fitting, formKinds, form }] : [];
}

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
