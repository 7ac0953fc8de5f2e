import { findWord, getForms } from "./findWord";
import { getSpellings } from "./learnersDictionary";
import { remember } from "./remember";
import { findSenses, follow, type PartOfSpeech, type Sense } from "./wordNet";

export interface WordFamily {
  _id: string;
  members: string[];
  /** The words that each member leads to; together they form a tree below `_id`. */
  groups: Record<string, { word: string }[]>;
}

const largestFamily = 24;

/** All words made from the same one ("happy", "happily", "happiness", "unhappy"), and the forms of this one. */
export function getWordFamily(key: string): WordFamily | undefined {
  const word = key.toLowerCase();
  // A Polish book was not made by polishing.
  if (key !== word && getSpellings(word).length > 1) return undefined;
  const relatives = walk(word, largestFamily);
  // The shortest one is what the others were made from.
  const root = [...relatives.keys()].reduce(
    (best, other) => (other.length < best.length ? other : best),
    word,
  );
  const fromRoot = root === word ? relatives : walk(root, largestFamily);
  // Not every link leads back.
  const derived = fromRoot.has(word) ? fromRoot : relatives;
  const found = findWord(word);
  const forms = found?.text === word ? Object.values(getForms(found)) : [];
  const [top = word] = derived.keys();
  const parents = new Map<string, string | undefined>([
    [top, undefined],
    ...forms.filter((form) => form && !derived.has(form)).map((form) => [form, word] as const),
    ...derived,
  ]);
  if (parents.size < 2) return undefined;
  // Not a plain record, in which "constructor" is taken.
  const children = new Map<string, { word: string }[]>();
  for (const [member, parent] of parents) {
    if (parent !== undefined) children.set(parent, [...(children.get(parent) ?? []), { word: member }]);
  }
  return { _id: top, members: [...parents.keys()], groups: Object.fromEntries(children) };
}

/** Each word that can be reached, with the one that it was reached from. */
function walk(start: string, limit: number): Map<string, string | undefined> {
  const parents = new Map<string, string | undefined>([[start, undefined]]);
  for (const member of parents.keys()) {
    for (const relative of getRelatives(member)) {
      if (parents.size >= limit) return parents;
      if (!parents.has(relative) && isAlike(start, relative)) parents.set(relative, member);
    }
  }
  return parents;
}

const getRelatives = remember((word): Set<string> => {
  const senses = findSenses(word);
  const derived = senses.flatMap((sense) =>
    ["+", "\\", "!"].flatMap((kind) =>
      follow(sense, kind, getSpelling(sense, word)).flatMap(({ words }) => words),
    ),
  );
  const isWord = (text: string) => /^[a-z]+$/.test(text);
  return new Set([...derived, ...findWithEndings(word, senses)].filter(isWord));
});

const getSpelling = ({ words }: Sense, word: string) => words.find((other) => other.toLowerCase() === word);

/** Adverbs know their adjective, but not the other way round; and "successful" is linked to nothing at all. */
function findWithEndings(word: string, senses: readonly Sense[]): string[] {
  const has = (text: string, kind: PartOfSpeech) =>
    findSenses(text).some(({ partOfSpeech }) => partOfSpeech === kind);
  const is = (kind: PartOfSpeech) => senses.some(({ partOfSpeech }) => partOfSpeech === kind);
  const adverb = `${word.replace(/(?<=[^aeiou])y$/, "i").replace(/le$/, "")}ly`;
  // Short words only look alike: "met" and "metal".
  const adjectives = ["ful", "less", ...(word.length > 5 ? ["al"] : [])].map((ending) => word + ending);
  return [
    ...(is("noun") ? adjectives.filter((text) => has(text, "adjective")) : []),
    ...(is("adjective") && has(adverb, "adverb") ? [adverb] : []),
  ];
}

const prefix = /^(un|in|im|ir|il|dis|non|re|mis|over|under)(?=\w{3})/;

/** Links also lead to words of another origin: "good" to "evil". */
function isAlike(word: string, other: string): boolean {
  const stem = word.replace(prefix, "").slice(0, 3);
  return other.startsWith(stem) || other.replace(prefix, "").startsWith(stem);
}
