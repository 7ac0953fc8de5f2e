/*
 * Rewrites an English sentence by regular expressions so that its words stand in the order of the
 * target language. Short forms are written out first, then a list of rules turns questions and
 * fixed patterns round, and last come replacements that ask the dictionary about the words they
 * found. Each step works on the result of the one before, so their order matters. The words put in
 * for tense and questions come from the caller.
 */
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { irregularVerbs } from "@/dictionary/irregularForms";
import { getGlossaryKinds, getSpellings } from "../dictionary/glossary";

/** Words that another language has where English changes the verb, or the order. */
export interface Particles {
  /** "I am eating". */
  ongoing: string;
  /** "I have eaten". */
  done: string;
  /** "Do you eat?" */
  isSo: string;
  /** "Are you hungry?" */
  isIt: string;
}

/**
 * This group and the two below capture, so they take up a number wherever a rule includes them. In
 * "where are you?" the verb is $1 and "you" is $2.
 */
const pronoun = "(i|you|he|she|it|we|they|this|that|these|those)";
const be = "(am|is|are|was|were)";
const beforeInfinitive =
  "(wants?|wanted|likes?|liked|loves?|loved|needs?|needed|try|tries|tried|trying|hopes?|hoped|decided?|start|started|begin|began|learn|learned|forget|forgot|remember|plan|planned|prefer|hate|agreed?|refused?|promised?|what|how|where|nice|happy|easy|hard|difficult|ready|glad|able|important|time|possible|impossible)";

/**
 * Irregular participles come from the table, regular ones are known by "ed" after at least two
 * characters. "Used" passes, "red" and "bed" don't.
 */
const participles = new Set(irregularVerbs.map(([, , participle]) => participle));
const isParticiple = (word: string) => participles.has(word) || /..ed$/.test(word);
/** "Eating", but not "boring" and "morning". */
const isOngoing = (word: string) =>
  !getGlossaryKinds(word).includes("adjective") &&
  getPossibleBases(word).some((base) => getGlossaryKinds(base).includes("verb"));
/**
 * The phrase counts if the glossary has it as it stands or in a base form, so "picked up" is found
 * through "pick up".
 */
const isPhrase = (phrase: string) =>
  [phrase, ...getPossibleBases(phrase)].some((other) => getSpellings(other).length > 0);

/** "It's" says what "it is" says. Others, such as "don't" and "we'll", are known as they stand. */
const expand = (sentence: string): string =>
  sentence
    .replace(/’/g, "'")
    .replace(/\b(it|he|she|that|there|what|who)'s (?=been|got)\b/gi, "$1 has ")
    .replace(/\b(it|he|she|that|there|here|what|who|where|how)'s\b/gi, "$1 is")
    .replace(/'m\b/gi, " am")
    .replace(/'ve\b/gi, " have")
    .replace(/'re\b(?! welcome)/gi, " are");

/** Into the order that Vietnamese and Chinese share, in which a sentence can be translated word by word. */
export function arrangeEnglish(sentence: string, { ongoing, done, isSo, isIt }: Particles): string {
  // Rules for questions are tied to the start of the sentence and come first, since later rules
  // build on their order. "Are you from Hanoi?" becomes "you Are from Hanoi", with isIt before the
  // question mark, and only then does "Are from" turn into "come from". The case of the moved
  // words is kept: "What do you eat?" gives "you eat What?".
  const rules: [pattern: string, replacement: string][] = [
    // "You live at where?"
    [`^where (?:do|does|did) ([^?]+)\\?`, "$1 at where?"],
    [`^where ${be} ([^?]+)\\?`, "$2 at where?"],
    [`^(what(?: time)?|who) (?:do|does|did) ${pronoun} ([^?]+)\\?`, "$2 $3 $1?"],
    [`^(what|who) ${be} ((?:${pronoun}|the|my|your|his|her|our|their)\\b[^?]*)\\?`, "$3 $2 $1?"],
    [`^(why|when|how) (?:do|does|did) `, "$1 "],
    [`^(?:do|does|did) ([^?]+)\\?`, `$1 ${isSo}?`],
    [`^(can|could|will|would|should|may|must|have|has) ${pronoun} ([^?]+)\\?`, `$2 $1 $3 ${isSo}?`],
    [`^${be} ${pronoun} ([^?]+)\\?`, `$2 $1 $3 ${isIt}?`],
    [`\\b${be} from\\b`, "come from"],
    [
      `\\b(says?|said|thinks?|thought|knows?|knew|hopes?|tells? \\w+|told \\w+) that (?=${pronoun}\\b)`,
      "$1 ",
    ],
    [`\\b${beforeInfinitive} to (?=\\w)`, "$1 "],
    [`\\b${be} going to (?=(the|my|your|his|her|our|their|an?|work|school|bed)\\b)`, `${ongoing} go to `],
    ["\\b(?:have|has|had) (never|ever) been to\\b", "$1 go to"],
    ["\\b(?:have|has|had) been to\\b", `${done} go to`],
    ["\\b(?:have|has|had) been (?=\\w+ing\\b)", `${done} `],
  ];
  // The first replacement after the rules minds case, because a capital marks a place: "is going
  // to Paris" is a journey, while "is going to eat" is left alone by the one that follows. An
  // adverb takes the place of the word for done, so "have never eaten" becomes "never eaten". An
  // object moves behind its particle only if verb and particle form a known phrase, as in "picked
  // up it".
  return rules
    .reduce(
      (text, [pattern, replacement]) => text.replace(new RegExp(pattern, "gi"), replacement),
      expand(sentence).trim(),
    )
    .replace(/\b(?:am|is|are|was|were) going to (?=[A-Z])/g, `${ongoing} go to `)
    .replace(/\b(?:am|is|are|was|were) (\w+ing)\b(?! to\b)/gi, (all, verb) =>
      isOngoing(verb.toLowerCase()) ? `${ongoing} ${verb}` : all,
    )
    .replace(
      /\b(?:have|has|had) (never |ever |always |just |already )?(\w+)\b/gi,
      (all, adverb = "", verb) => (isParticiple(verb.toLowerCase()) ? `${adverb || `${done} `}${verb}` : all),
    )
    .replace(
      /\b(\w+) (me|him|her|it|them|us|you) (up|off|on|out|down|back|away)\b/gi,
      (all, verb, object, particle) =>
        isPhrase(`${verb} ${particle}`.toLowerCase()) ? `${verb} ${particle} ${object}` : all,
    )
    .replace(/ {2,}/g, " ");
}
