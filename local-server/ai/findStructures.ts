/*
 * Tells grammatical structures by regular expressions, and lets the dictionary confirm a verb form
 * where the pattern alone would catch too much. `findStructures` runs each pattern over the text
 * and takes the first match that passes its `isForm`, if it has one. At most one line per
 * structure comes out, in the order of the list and not of the text.
 */
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { irregularVerbs } from "@/dictionary/irregularForms";
import { learnersDictionary } from "../dictionary/learnersDictionary";

const participles = new Set(irregularVerbs.map(([, , participle]) => participle));

const isVerb = (word: string) =>
  learnersDictionary()
    .get(word)
    ?.some(({ kind }) => kind === "verb") ?? false;
/** Nothing but a form of a verb: "boring", "nothing" and "cut" are other things too. */
const isVerbForm = (word: string) => !learnersDictionary().has(word) && getPossibleBases(word).some(isVerb);
const isOngoing = (word: string) => word.endsWith("ing") && isVerbForm(word);
const isParticiple = (word: string) => (word.endsWith("ed") || participles.has(word)) && isVerbForm(word);

const be = "(?:am|is|are|was|were|'m|'re)";
/**
 * The space belongs to the optional group, so “is broken” and “is not broken” both fit with single
 * spaces.
 */
const adverb = "(?:(?:not|never|ever|always|just|already|also|still) )?";

interface Structure {
  pattern: RegExp;
  /** Of the word that the pattern ends with. */
  isForm?(word: string): boolean;
  explanation: string;
}

/**
 * Each pattern needs the “g” flag, for `matchAll` throws without it.
 */
const structures: readonly Structure[] = [
  {
    pattern: new RegExp(`\\b(?:have|has|'ve) ${adverb}(\\w+)\\b`, "gi"),
    isForm: isParticiple,
    explanation: "Present perfect: the result matters now, not the time.",
  },
  {
    pattern: new RegExp(`\\b${be} ${adverb}(\\w+ing)\\b`, "gi"),
    isForm: isOngoing,
    explanation: "Continuous form: the action is, or was, in progress.",
  },
  {
    pattern: new RegExp(`\\b(?:is|are|was|were|been) ${adverb}(\\w+)\\b`, "gi"),
    isForm: isParticiple,
    explanation: "Passive voice: who did it is not important.",
  },
  {
    pattern: /(?<!\b(?:know|knows|knew|wonder|wondered|ask|asked|see|sure|tell|check|as|even) )\bif\b/gi,
    explanation: "Condition with “if”: one thing depends on the other.",
  },
  {
    pattern: /\b(?:I|you|he|she|it|we|they)(?: will|'ll)\b/gi,
    explanation: "Future: a plan, a promise or a prediction.",
  },
  {
    pattern: /\b(?:could|would|should|must)\b/gi,
    explanation: "Modal verb: it shows how polite, sure or necessary something is.",
  },
  {
    pattern: /\b(?:more \w+|(?!other|rather)\w+er) than\b/gi,
    explanation: "Comparison of two things.",
  },
];

/** The structures of an English text that can be told by their words, each with the words. */
export function findStructures(text: string): string[] {
  const plain = text.replace(/[’‘]/g, "'");
  return structures.flatMap(({ pattern, isForm, explanation }) => {
    // A match that fails the check doesn't end the search: after “is nothing”, a later “is
    // sleeping” can still count. Patterns without a group have no `isForm`, and their first match
    // is taken.
    const found = [...plain.matchAll(pattern)].find(([, word = ""]) => isForm?.(word.toLowerCase()) ?? true);
    return found ? [`“${found[0]}”: ${explanation}`] : [];
  });
}
