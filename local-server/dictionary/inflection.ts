/*
 * Builds the plural and the verb forms of English words, and works backwards to the word classes a
 * form may belong to. Listed irregular forms come before the spelling rules, which all end in
 * `addS` and `addEnding`. The backward direction parses nothing: it generates the forms of the
 * base and compares them with the given one. Whether a final consonant doubles depends on the
 * stress that the pronunciation table reports.
 */
import { irregularPlurals, irregularVerbs, otherForms } from "@/dictionary/irregularForms";
import type { WordForms } from "@/dictionary/translation/FullTranslation";
import { isLastSyllableStressed } from "./pronunciation";

const verbs = new Map(irregularVerbs.map(([base = "", ...forms]) => [base, forms]));
/**
 * Keeps one plural per noun. `getKindsOfForm` goes through the rows themselves, so that it accepts
 * further plurals too.
 */
const plurals = new Map(irregularPlurals.map(([base = "", plural = ""]) => [base, plural]));
/**
 * `addS` would make "gos" and "haves" of these.
 */
const thirdPersons = new Map(
  Object.entries({
    be: "is",
    have: "has",
    do: "does",
    go: "goes",
    undo: "undoes",
    undergo: "undergoes",
    echo: "echoes",
  }),
);

/** The forms that a word of these kinds has. */
export function getWordForms(word: string, kinds: string[]): Record<keyof WordForms, string> {
  const verb = kinds.includes("verb") && !modalVerbs.has(word) ? getVerbForms(word) : undefined;
  // Readers take the plural of a verb for its third person: "lives" may stand there, "men" may not.
  const plural = kinds.includes("noun") && hasPlural(word) ? getPlural(word) : "";
  // The two forms clash, so the kind named first wins. The second call gets a single kind and
  // can't come back here.
  if (plural && verb && plural !== verb.thirdPerson)
    return getWordForms(word, kinds.indexOf("noun") < kinds.indexOf("verb") ? ["noun"] : ["verb"]);
  return {
    word_pl: plural === word ? "" : plural,
    word_third: verb?.thirdPerson ?? "",
    word_past: verb?.past ?? "",
    word_done: verb?.pastParticiple ?? "",
    word_ing: verb?.presentParticiple ?? "",
  };
}

const modalVerbs = new Set("can could may might must ought shall should will would".split(" "));

/**
 * A plural that isn't just the added "s" passes at once. Otherwise an "s" after letters such as
 * "e" or "w" counts as a plural already ("clothes", "news"), while "bus", "gas" and "glass" go on.
 */
const hasPlural = (noun: string) =>
  getPlural(noun) !== addS(noun) ||
  !(withoutPlural.has(noun) || modalVerbs.has(noun) || /[^aisu]s$/.test(noun) || isOnlyOne(noun));

/** There are Americans and Mondays, but only one London. */
const isOnlyOne = (noun: string) => noun !== noun.toLowerCase() && !/(ian|ican|day)$/.test(noun);

const withoutPlural = new Set(
  `advice bread clothes equipment evidence fun furniture health homework information knowledge
  leave left luck luggage money music nightlife people police research rice software today tomorrow
  traffic weather wildlife worst yesterday`.split(/\s+/),
);

/** The kinds of word that make this form of the base: "booked" is only a verb, "books" also a noun. */
export function getKindsOfForm(form: string, base: string): string[] {
  const isListed = otherForms.some((row) => row[0] === base && row[1] === form);
  // Borrows the spelling changes of "ed": "big" gives "bigged", then "bigger"; "happy" gives
  // "happied", then "happiest".
  const degrees = ["er", "est"].map((ending) => addEnding(base, "ed").replace(/ed$/, ending));
  // British spelling doubles more: "travelled".
  const last = base.slice(-1);
  const verbForms = [...Object.values(getVerbForms(base)), `${base}${last}ed`, `${base}${last}ing`];
  const isPlural =
    irregularPlurals.some(([noun, ...forms]) => noun === base && forms.includes(form)) ||
    (getPlural(base) === form && !withoutPlural.has(base));
  // A listed form with another ending than these counts as a verb form below.
  const isDegree = degrees.includes(form) || (isListed && /(er|st|rse)$/.test(form));
  return [
    ...(isPlural ? ["noun", "number"] : []),
    // "The red ones", "the others".
    ...(/^(one|other)s$/.test(form) ? ["pronoun"] : []),
    ...((verbForms.includes(form) && !modalVerbs.has(base)) || (isListed && !isDegree) ? ["verb"] : []),
    ...(isDegree ? ["adjective", "adverb"] : []),
  ];
}

/** They only end like a word with a plural of its own. */
const lookalike =
  /^(behalf|blouse|bluetooth|german|human|mongoose|norman|ottoman|people person|roman|shaman|talisman)$/i;

export function getPlural(noun: string): string {
  const listed = plurals.get(noun);
  if (listed) return listed;
  // "Glasses of water".
  const [, first, rest = ""] = /^(\S+)( (?:of|in) .+)$/.exec(noun) ?? [];
  if (first) return getPlural(first) + rest;
  // Compounds follow their last part: a row "man", "men" turns "policeman" into "policemen". Ends
  // of two letters are left out, or "ox" would also change "box".
  const [base, plural] =
    (!lookalike.test(noun) && [...plurals].find(([end]) => end.length > 2 && noun.endsWith(end))) || [];
  if (base && plural) return noun.slice(0, -base.length) + plural;
  return /[^s]sis$/.test(noun) ? noun.replace(/is$/, "es") : addS(noun);
}

/**
 * Each field holds the whole phrase: the past of "pick up" is "picked up".
 */
export interface VerbForms {
  thirdPerson: string;
  past: string;
  pastParticiple: string;
  presentParticiple: string;
}

/** Of a verb of several words the first one changes. */
export function getVerbForms(verb: string): VerbForms {
  const [first = "", ...rest] = verb.split(" ");
  // A row with only a past uses it as the participle too, and a verb without a row gets "ed" for
  // both.
  const [past = addEnding(first, "ed"), pastParticiple = past] = verbs.get(first) ?? [];
  const thirdPerson = thirdPersons.get(first) ?? addS(first);
  // The rule for a final "e" would give "bing".
  const presentParticiple = first === "be" ? "being" : addEnding(first, "ing");
  const complete = (form: string) => [form, ...rest].join(" ");
  return {
    thirdPerson: complete(thirdPerson),
    past: complete(past),
    pastParticiple: complete(pastParticiple),
    presentParticiple: complete(presentParticiple),
  };
}

function addS(word: string): string {
  if (/[^aeiou]y$/.test(word)) return `${word.slice(0, -1)}ies`;
  return /([sxz]|ch|sh)$/.test(word) ? `${word}es` : `${word}s`;
}

function addEnding(word: string, ending: "ed" | "ing"): string {
  // Must come before the test for a final "e", which would make "diing" of "die".
  if (ending === "ing" && /ie$/.test(word)) return `${word.slice(0, -2)}ying`;
  if (ending === "ed" && /[^aeiou]y$/.test(word)) return `${word.slice(0, -1)}ied`;
  if (/e$/.test(word)) {
    if (ending === "ed") return `${word}d`;
    return /[eoy]e$/.test(word) ? `${word}ing` : `${word.slice(0, -1)}ing`;
  }
  // One vowel between consonants doubles the last: "stop", "stopped". "Qu" counts as a consonant,
  // hence "quitting"; "visit" stays single, as its stress is on the first syllable.
  const isDoubled = /([^aeiou]|qu)[aeiou][^aeiouwxy]$/.test(word) && isLastSyllableStressed(word);
  return word + (isDoubled ? word.slice(-1) : "") + ending;
}
