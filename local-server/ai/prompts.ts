/*
 * Answers the questions of the AI screens from the dictionary and a few patterns, without a
 * language model. Each entry of `prompts` takes named strings, counts a missing one as empty, and
 * returns its answer as text at once. `simplify` and `paraphrase` both rest on `replaceWords`,
 * which swaps single words for synonyms; they differ in the level it starts from and the synonyms
 * it accepts. Where nothing fits, a fixed sentence or the text itself comes back, but a text
 * without phrases gives an empty answer.
 */
import nlp from "compromise";
import { readWordClass } from "@/dictionary/findWordClass";
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { findWord, findWords } from "../dictionary/findWord";
import { getFrequencyLevel, getFrequencyRank } from "../dictionary/frequency";
import { getOwn } from "../http/getOwn";
import { translateText } from "../translation/translateText";

const longestPhrase = 5;
const languageCodes: Record<string, string> = { Vietnamese: "vi", Chinese: "zh" };

/**
 * Without the “g” flag `exec` begins at the start each time, so these shared patterns carry
 * nothing from one text to the next.
 */
const structures: [RegExp, string][] = [
  [
    /\b(have|has|'ve|'s) (\w+ )?(\w+ed|been|done|gone|seen|made|had|taken|written|known)\b/i,
    "Present perfect: the result matters now, not the time.",
  ],
  [/\b(am|is|are|was|were|'m|'re) \w+ing\b/i, "Continuous form: the action is, or was, in progress."],
  [
    /\b(is|are|was|were|been) (\w+ed|made|done|written|taken|given)\b/i,
    "Passive voice: who did it is not important.",
  ],
  [/\bif\b/i, "Condition with “if”: one thing depends on the other."],
  [/\b(will|going to|'ll)\b/i, "Future: a plan, a promise or a prediction."],
  [
    /\b(could|would|should|might|may|must)\b/i,
    "Modal verb: it shows how polite, sure or necessary something is.",
  ],
  [/\b(more \w+|\w+er) than\b/i, "Comparison of two things."],
  [
    /\b(who|which|that) (\w+s|\w+ed|is|are|was|were)\b/i,
    "Relative clause: it says more about the noun before it.",
  ],
];

/** The questions that the app's AI screens ask, by name. */
export const prompts: Record<string, (input: Record<string, string>) => string> = {
  ai_explain_short_term: ({ Word = "", Context = "" }) => {
    const meanings = findWords(Word).flatMap(({ meanings }) => meanings);
    const wordClass = readWordClass(nlp, Word, Context);
    // The kind that fits the context wins; otherwise the first meaning is taken, so a kind that
    // the dictionary lacks still gets an answer.
    const meaning = meanings.find(({ kind }) => kind === wordClass) ?? meanings[0];
    if (!meaning) return `“${Word}” is not in my dictionary.\nExample: ${Context || Word}`;
    const example = meaning.examples[0] ?? (Context || `I have just learned the word “${Word}”.`);
    return `“${Word}” (${meaning.kind}): ${meaning.definition}.\nExample: ${example}`;
  },
  ai_explain_make_it_simple: ({ Text = "" }) => simplify(Text),
  ai_explain_translate: ({ Text = "", Language = "" }) =>
    translateText(Text, "en", getOwn(languageCodes, Language) ?? "") ?? Text,
  ai_detect_phrase: ({ Text = "" }) => findPhrases(Text).join("\n"),
  ai_paraphrase: ({ Text = "" }) => paraphrase(Text),
  ai_advanced_grammar: ({ Text = "" }) => {
    // One line per pattern, with its first match: “If it rains, we will stay” gives “If” and then
    // “will”.
    const found = structures.flatMap(([pattern, explanation]) => {
      const [example] = pattern.exec(Text) ?? [];
      return example ? [`“${example}”: ${explanation}`] : [];
    });
    return found.join("\n") || "A simple sentence: a subject, a verb, and what belongs to them.";
  },
};

const ALREADY_SIMPLE = "This is already the simplest way to say it.";

/** A single word gets a more frequent one with the same meaning, if there is any, and an explanation. */
function simplify(text: string): string {
  const simpler = replaceRareWords(text);
  const [meaning] = findWord(text)?.meanings ?? [];
  // An unchanged text and a missing meaning leave empty parts, which are filtered out so that no
  // lone colon appears.
  const parts = [simpler === text ? "" : simpler, meaning ? replaceRareWords(meaning.definition) : ""];
  return parts.filter(Boolean).join(": ") || ALREADY_SIMPLE;
}

/** Puts a more frequent word with the same meaning in the place of each rare one. */
const replaceRareWords = (text: string): string =>
  replaceWords(text, 4, (other, word) => getFrequencyRank(other) < getFrequencyRank(word));

/** Says the same in other words, as long as they are no rare ones. */
function paraphrase(text: string): string {
  // An unlisted synonym counts as level 5 and is refused, while words below level 3 are left as
  // they are.
  const other = replaceWords(text, 3, (synonym) => (getFrequencyLevel(synonym) ?? 5) <= 4);
  return other === text ? ALREADY_SIMPLE : `In other words: ${other}`;
}

function replaceWords(text: string, fromLevel: number, isGood: (other: string, word: string) => boolean) {
  // Takes a preceding article along, since it may have to change with the word: “a” before
  // “enormous” becomes “an”.
  return text.replace(/(\ban? )?(\p{L}+)/giu, (found, article: string | undefined, word: string) => {
    // Other forms would need an ending of their own.
    const known = (getFrequencyLevel(word) ?? 5) >= fromLevel ? findWord(word) : undefined;
    if (known?.text !== word.toLowerCase()) return found;
    const [meaning] = known.meanings;
    const other = meaning?.synonyms.find((synonym) => /^[a-z]+$/.test(synonym) && isGood(synonym, word));
    if (!other) return found;
    const newArticle = article && `${article[0]}${/^[aeiou]/.test(other) ? "n" : ""} `;
    // A capital is carried over only when no article precedes; with one, the article keeps its own
    // first letter.
    const isFirst = !article && word[0] !== word[0]?.toLowerCase();
    return (newArticle ?? "") + (isFirst ? other.charAt(0).toUpperCase() + other.slice(1) : other);
  });
}

/** Runs of words that the dictionary knows as one, as the text writes them; the longest wins. */
function findPhrases(text: string): string[] {
  const phrases = new Set<string>();
  for (const sentence of text.split(/[.!?,;:\n]+/)) {
    const words = sentence.match(/[\p{L}'’-]+/gu) ?? [];
    for (let start = 0; start < words.length; start++) {
      for (let length = Math.min(longestPhrase, words.length - start); length > 1; length--) {
        const [first = "", ...rest] = words.slice(start, start + length);
        const forms = [first.toLowerCase(), ...getPossibleBases(first.toLowerCase())];
        // Only the first word is tried in its base forms, so that “looked after” can be found as
        // “look after”. The entry must contain a space, or a single word could pass for a phrase.
        if (!forms.some((form) => findWord([form, ...rest].join(" "))?.text.includes(" "))) continue;
        phrases.add([first, ...rest].join(" "));
        // Goes past the words just used: after a phrase of two at 0, `start` becomes 1 and the
        // loop makes it 2.
        start += length - 1;
        break;
      }
    }
  }
  return [...phrases];
}
