import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";
import { matchSign, type SentencePlace } from "./matchSign";
import type { SentenceWord } from "./readSentence";
import { compareTexts, type WordMap } from "./WordMap";
import { weighTranslation } from "./weighTranslation";

/** A meaning as far as it helps to tell whether it is meant. */
interface Meaning {
  /** The word class. */
  type: string;
  /** With the capital of a name. */
  headWord?: string;
  /** In its own language, or the translations with commas between them. */
  definition: string;
  isNative?: boolean;
  /** What the translations mean. */
  note?: string;
  example?: string;
  signs?: readonly string[];
}

interface Hints {
  /** The same sentence in the language of the translations. */
  translation?: string;
  map?: WordMap;
}

type Votes = Readonly<Record<string, number>>;
type Neighbour = readonly [fits: (word: SentenceWord) => boolean, votes: Votes];

const is = (list: RegExp) => (word: SentenceWord) => list.test(word.text);
const isTagged =
  (...tags: string[]) =>
  (word: SentenceWord) =>
    tags.some((tag) => word.tags.includes(tag));

const isDeterminer = is(
  /^(a|an|the|my|your|his|its|our|their|this|these|those|some|any|no|every|each|another|'s)$/,
);
const isSubject = is(/^(i|he|she|we|they|you|it|who|there)$/);
const isBe = is(/^(am|is|are|was|were|be|been|being)$/);
const isHelper = is(/^(can|could|will|would|shall|should|may|might|must|let|do|does|did)$/);
const isPreposition = is(
  /^(of|in|on|at|by|for|with|from|into|over|under|about|after|before|through|between|without|up|down|out|off|across|near|than|as|like)$/,
);

/** What the word before says about a word class. The first that fits is asked. */
const BEFORE: readonly Neighbour[] = [
  [isDeterminer, { noun: 1, verb: -1.5, determiner: -1 }],
  [isSubject, { noun: -1.5, verb: 0.5 }],
  // "It made everyone cry"
  [
    is(/^(me|him|us|them|everyone|everybody|someone|somebody|anyone|anybody|nobody)$/),
    { noun: -1, verb: 0.5 },
  ],
  [isBe, { adjective: 0.8, adverb: -0.4, noun: -0.4, verb: -0.4 }],
  // "I had thought so", but "I had lunch"
  [(word) => /^ha(ve|s|d)$/.test(word.text) && word.tags.includes("Auxiliary"), { noun: -1, verb: 1 }],
  [
    is(/^(to|not|never|always|often|just|also|still|can|could|will|would|shall|should|may|might|must|let)$/),
    { noun: -1, verb: 0.5 },
  ],
  [isPreposition, { noun: 0.3, verb: -1 }],
  [isTagged("Value"), { noun: 0.4, verb: -0.6 }],
  [isTagged("Adjective"), { noun: 0.7, verb: -0.8 }],
];
/** What the word behind says. */
const AFTER: readonly Neighbour[] = [
  [is(/^(i|he|she|we|they)$/), { conjunction: 1, adverb: -0.7, preposition: -0.3 }],
  [is(/^(me|him|her|us|them)$/), { noun: -0.9, verb: 0.5 }],
  [isDeterminer, { noun: -0.9, verb: 0.5, adjective: -0.8, adverb: -0.4 }],
  [(word) => isBe(word) || isHelper(word), { noun: 0.8, verb: -0.8, adverb: -0.4, conjunction: -1 }],
  [isPreposition, { noun: 0.4, verb: -0.2, preposition: -0.6 }],
  [isTagged("Adjective"), { adverb: 0.7 }],
  [isTagged("Noun"), { noun: -0.9, adjective: 0.9, adverb: -0.3 }],
  [isTagged("Verb"), { noun: 0.4, verb: -0.4, adjective: -0.6 }],
  [isTagged("Adverb"), { adverb: 0.6 }],
];
/** "Certainly." */
const ALONE: Votes = { exclamation: 2 };
const GOING_ON: Votes = { noun: -1, verb: 1.2 };
const PLURAL: Votes = { noun: 1, verb: -1.5 };
const AFTER_LET: Votes = { noun: -1.5, verb: 1.5 };
const AT_END: Votes = { noun: 0.7, adverb: 0.7, preposition: -0.9, conjunction: -0.5, verb: -0.3 };

/** The tags of the tagger with the word classes of the dictionaries. */
const CLASSES = [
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

const TAGGED = 0.8;
const SIGN = { none: 0, near: 1.5, pattern: 3, kind: 2.4 };
/** The usual meaning comes first in the dictionary, and the rare ones last. */
const ORDER = [1, 0, -0.9];
const LAST = -0.6;
const NEARNESS = 2.5;
/** Beyond this the map is seldom wrong. */
const CLEARLY_NEAR = 0.3;
const CLEARLY = 3;

const listVotes = (neighbours: readonly Neighbour[], word: SentenceWord | undefined): Votes =>
  (word && neighbours.find(([fits]) => fits(word))?.[1]) ?? {};

/** "Let the ambulance pass" */
function followsLet(words: readonly SentenceWord[], first: number): boolean {
  const start = words.slice(Math.max(first - 4, 0), first).findLast(isDeterminer);
  const before = start && words[words.indexOf(start) - 1];
  return before?.text === "let" && words[first - 1] !== start;
}

/** How likely each word class is here. */
function weighClasses({ words, first, last }: SentencePlace): (type: string) => number {
  const before = words[first - 1]?.endsClause ? undefined : words[first - 1];
  const isEnd = words[last]?.endsClause;
  const votes = [
    listVotes(BEFORE, before),
    isEnd ? AT_END : listVotes(AFTER, words[last + 1]),
    isEnd && !before ? ALONE : {},
  ];
  // "I am writing to you", "she's writing"
  if (before?.forms.includes("be") && /..ing$/.test(words[first]?.text ?? "")) votes.push(GOING_ON);
  if (followsLet(words, first)) votes.push(AFTER_LET);
  // "Volunteers handed out water": no clause begins with "volunteers" as a verb.
  if (!before && !isEnd && /[^s']s$/.test(words[first]?.text ?? "")) votes.push(PLURAL);
  const tagged = first === last ? CLASSES.find(([tag]) => words[first]?.tags.includes(tag))?.[1] : undefined;
  return (type) => votes.reduce((sum, vote) => sum + (vote[type] ?? 0), 0) + (type === tagged ? TAGGED : 0);
}

const SAID = 2.4;
const CAPITAL = 3;

/** In the middle of a sentence a capital tells "Rose" from "rose". */
function weighCapital({ words, first }: SentencePlace, headWord = ""): number {
  const isStart = first === 0 || words[first - 1]?.endsClause;
  if (!headWord || isStart) return 0;
  return (headWord === headWord.toLowerCase()) === words[first]?.isCapital ? -CAPITAL : 0;
}

/** The meaning that the word has in its sentence comes first, and the least likely one last. */
export function rankMeanings<Item extends Meaning>(
  place: SentencePlace,
  meanings: readonly Item[],
  { translation = "", map }: Hints = {},
): readonly Item[] {
  const { words, first, last } = place;
  const line = removeSpecialCharacters(translation, true);
  const weighClass = weighClasses(place);
  const own = [words[first], words[last]].flatMap((word) => word?.forms ?? []);
  const here = map?.locate(words.map(({ text }) => text).join(" "), own);
  const weigh = (meaning: Item, index: number) => {
    const {
      type,
      definition,
      isNative,
      note = isNative ? "" : definition,
      example = "",
      signs = [],
    } = meaning;
    const nearness = compareTexts(here, map?.locate([note, example, ...signs].join(" "), own));
    const said =
      isNative && line ? Math.max(...definition.split(", ").map((text) => weighTranslation(text, line))) : 0;
    return (
      signs.reduce((sum, sign) => sum + SIGN[matchSign(sign, place)], 0) +
      weighClass(type) +
      weighCapital(place, meaning.headWord) +
      (ORDER[index] ?? LAST) +
      nearness * NEARNESS +
      Math.max(nearness - CLEARLY_NEAR, 0) * CLEARLY +
      Math.min(said, 3) * SAID
    );
  };
  return meanings
    .map((meaning, index) => ({ meaning, weight: weigh(meaning, index) }))
    .sort((a, b) => b.weight - a.weight)
    .map(({ meaning }) => meaning);
}
