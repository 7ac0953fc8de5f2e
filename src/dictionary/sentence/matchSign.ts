/*
 * Tests the signs of a meaning against one place in a sentence. A sign is split into parts, each a
 * literal word or a kind of word, and the parts are compared with the forms and tags that
 * `readSentence` gave the words. With a "_" in the sign, the parts before it are walked leftwards
 * from the place and those behind it rightwards, and both walks must succeed. Without one, the
 * parts are looked for elsewhere in the sentence. `rankMeanings` turns the resulting strength into
 * a weight.
 */
import { type SentenceWord, spellOut } from "./readSentence";

/** A word with its place: `first` and `last` are where it begins and ends among the words of its sentence. */
export interface SentencePlace {
  words: readonly SentenceWord[];
  first: number;
  /**
   * Included in the place: a single word has `last` equal to `first`, and what follows begins at
   * `last + 1`.
   */
  last: number;
}

const TIMES =
  /^(time|second|minute|hour|day|night|week|weekend|month|year|decade|century|moment|while|morning|afternoon|evening|noon|midnight|today|tonight|tomorrow|yesterday|spring|summer|autumn|fall|winter|birthday|christmas|easter|(sun|mon|tues|wednes|thurs|fri|satur)day|january|february|march|april|may|june|july|august|september|october|november|december)$/;
/**
 * The last alternative takes in words such as "fireman" without listing them.
 */
const PERSONS =
  /^(me|you|him|her|us|them|i|he|she|we|they|who|somebody|someone|anybody|anyone|everybody|everyone|nobody|mother|father|mom|mum|dad|parent|son|daughter|brother|sister|husband|wife|friend|man|woman|boy|girl|child|kid|baby|people|person|teacher|doctor|boss|neighbor|neighbour|student|guest|customer|uncle|aunt|cousin|grandmother|grandfather|grandma|grandpa|colleague|partner|boyfriend|girlfriend|king|queen|nurse|thief|[a-z]+man)$/;
export const PLACES =
  /^(home|house|room|kitchen|bathroom|bedroom|garden|school|office|shop|store|street|road|town|city|village|country|world|park|station|airport|hospital|hotel|restaurant|bank|church|beach|sea|river|lake|forest|mountain|building|bed|box|bag|car|bus|train|plane|fridge|drawer|pocket|water|place|library|museum|cinema|theater|theatre|market|supermarket|farm|field|north|south|east|west|europe|asia|africa|america|england|france|china|vietnam|japan|london|paris)$/;
const FOODS =
  /^(food|meal|breakfast|lunch|dinner|supper|snack|dessert|starter|soup|salad|sandwich|burger|hamburger|pizza|pasta|spaghetti|noodle|rice|bread|toast|roll|bagel|pancake|waffle|cereal|muesli|oat|egg|omelette|cheese|butter|yogurt|meat|beef|pork|lamb|chicken|duck|turkey|ham|bacon|sausage|steak|fish|salmon|tuna|shrimp|seafood|potato|chip|fries|vegetable|bean|tomato|mushroom|fruit|apple|banana|cake|pie|cookie|biscuit|muffin|donut|chocolate|candy|ice|cream|curry|sushi|taco|stew|leftover|bite|drink|water|coffee|tea|juice|milk|cola|beer|wine|cocktail)$/;
const NUMBERS =
  /^(\d+|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|nineteen|twenty|thirty|forty|fifty|sixty|seventy|eighty|ninety|hundred|thousand|million|billion|half)$/;
const QUESTIONS = /^(who|what|where|when|why|how|which|whose|whom|if|whether)$/;
/** What may stand between a word and the noun or place that it goes with. */
const FILLERS =
  /^(a|an|the|my|your|his|her|its|our|their|this|that|these|those|some|any|no|every|each|next|last|very|too|so|really|'s)$/;

const has = (word: SentenceWord, tag: string) => word.tags.includes(tag);
/**
 * Any form will do, so the lists need only the base word. They carry no `g` flag, since `test`
 * would then remember its position from one word to the next.
 */
const isOneOf = (word: SentenceWord, list: RegExp) => word.forms.some((form) => list.test(form));

/** The tagger calls somebody with a job an actor, and "our" and "my" as well. */
export const isPerson = (word: SentenceWord) =>
  has(word, "Person") || (has(word, "Actor") && !has(word, "Possessive")) || isOneOf(word, PERSONS);

const KINDS: Readonly<Record<string, (word: SentenceWord) => boolean>> = {
  // The tagger counts pronouns among the nouns, so they are taken out here.
  noun: (word) => has(word, "Noun") && !has(word, "Pronoun"),
  verb: (word) => has(word, "Verb"),
  "verb-ing": (word) =>
    /..ing$/.test(word.text) &&
    !/^(thing|king|ring|morning|evening|anything|something|nothing|everything|spring|during|string)$/.test(
      word.text,
    ),
  participle: (word) => has(word, "PastTense") || has(word, "Participle"),
  adjective: (word) => has(word, "Adjective"),
  adverb: (word) => has(word, "Adverb"),
  number: (word) => has(word, "Value") || NUMBERS.test(word.text),
  person: isPerson,
  food: (word) => isOneOf(word, FOODS),
  place: (word) => has(word, "Place") || isOneOf(word, PLACES),
  time: (word) => has(word, "Date") || isOneOf(word, TIMES),
  that: (word) => word.text === "that",
  "question word": (word) => QUESTIONS.test(word.text),
};

type Part = { word: string } | { kind: string };

/**
 * Without a plus beside it, "place" in "take place" stays a literal word. Words are spelled out as
 * in `readSentence`, so "don't" becomes two parts here too.
 */
const toParts = (piece: string, isJoined: boolean): Part[] =>
  isJoined && (piece in KINDS || piece === "end")
    ? [{ kind: piece }]
    : spellOut(piece.toLowerCase()).map((word) => ({ word }));

/** "have + noun + _" and "turn _ at": a kind of word stands beside a plus. */
function readSign(sign: string): Part[] {
  // The hyphen keeps this kind in one piece while the sign is split at its spaces.
  const pieces = sign.replace("question word", "question-word").split(" ");
  return pieces.flatMap((piece, index) =>
    piece === "+"
      ? []
      : toParts(
          piece.replace("question-word", "question word"),
          pieces[index - 1] === "+" || pieces[index + 1] === "+",
        ),
  );
}

/**
 * An "'s" in the sentence already has "is" among its forms where it can mean that. The second test
 * is for the other way round: "'s" in the sign and "is" written out.
 */
const isWord = (word: SentenceWord | undefined, text: string) =>
  word !== undefined &&
  (word.forms.includes(text) || (text === "'s" && (word.text === "is" || word.text === "has")));

const describes = (word: SentenceWord) =>
  FILLERS.test(word.text) || (has(word, "Adjective") && !has(word, "Verb"));

/**
 * A possessive "'s" belongs to the noun, but one that may be "is" ends the walk, as in "there's
 * cold milk".
 */
const belongsToNoun = (word: SentenceWord) =>
  (describes(word) && !word.forms.includes("is")) || KINDS.noun!(word);

/** Whether the parts stand one after the other, from this place on. */
function stands(words: readonly SentenceWord[], parts: readonly Part[], from: number, step: 1 | -1): boolean {
  let at = from;
  for (const part of parts) {
    if ("word" in part) {
      if (!isWord(words[at], part.word)) return false;
    } else if (part.kind === "end") {
      // Takes up no word, so `at` stays. For "_ + end" it is `last + 1`, and the word looked at is
      // the last one of the place itself.
      if (!(words[at - 1]?.endsClause ?? true)) return false;
      continue;
    } else {
      const fits = KINDS[part.kind];
      const canSkip = /^(noun|food|place|person|time|number)$/.test(part.kind);
      // Fitting is tested before skipping: "her" is a filler, yet it is taken where a person is
      // wanted.
      while (canSkip && words[at] && !fits!(words[at]!) && describes(words[at]!)) at += step;
      if (!words[at] || !fits!(words[at]!)) return false;
      // "Have some cold milk left": the noun is reached first, and what belongs to it lies behind.
      if (step < 0 && part.kind === "noun") while (words[at - 1] && belongsToNoun(words[at - 1]!)) at -= 1;
    }
    // In "Have some cold milk left", `at` went from "milk" (3) back to "some" (1). This step
    // brings it to "have" (0), the next part of "have + noun + _".
    at += step;
  }
  // No parts at all also count as standing, which a sign that begins or ends with "_" relies on.
  return true;
}

/** What a sign found in the sentence is: words anywhere in it, or a pattern right around the word. */
export type SignMatch = "none" | "near" | "pattern" | "kind";

export function matchSign(sign: string, { words, first, last }: SentencePlace): SignMatch {
  const parts = readSign(sign);
  const own = parts.findIndex((part) => "word" in part && part.word === "_");
  if (own < 0) {
    // "Turn the heat down": the object counts too.
    const isOwn = (from: number) =>
      [first, last].some((place) => from <= place && place < from + parts.length);
    // A word is no hint to its own meaning. With two parts and the place at 3, the starts 2 and 3
    // are left out.
    const isThere = words.some((_, index) => !isOwn(index) && stands(words, parts, index, 1));
    return isThere ? "near" : "none";
  }
  // The usual meaning by far.
  if (parts.length === 1) return "near";
  // Reversed because the walk goes leftwards: the part nearest to "_" must be met first.
  if (!stands(words, parts.slice(0, own).reverse(), first - 1, -1)) return "none";
  if (!stands(words, parts.slice(own + 1), last + 1, 1)) return "none";
  // One kind among the parts is enough for "kind", which weighs less than a pattern of literal
  // words.
  return parts.some((part) => "kind" in part) ? "kind" : "pattern";
}
