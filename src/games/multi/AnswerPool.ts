import { normalizeText } from "@/core/text/normalizeText";
import { shuffle } from "@/core/utils/shuffle";
import { shuffleApart } from "@/core/utils/shuffleApart";
import { splitLetters } from "@/exercises/letters/splitLetters";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { hideWord } from "../framework/texts/hideWord";

/** A short term comes with letters too many, so that it has to be looked for. */
const FEWEST = 6;
const LATIN = /\p{Script=Latin}/u;

const listLetters = (text: string): string[] =>
  splitLetters(text).flatMap((character) => (character.isLetter ? [character.text] : []));

/** The letters to build a term with. Those too many come from other terms, and look as if they belonged there. */
function mixLetters(term: string, others: readonly string[]): string[] {
  const letters = listLetters(term);
  const missing = FEWEST - letters.length;
  if (missing <= 0) return shuffleApart(letters);
  const own = new Set(letters.map(normalizeText));
  const isLatin = LATIN.test(term);
  const spare = new Set(others.flatMap(listLetters).map(normalizeText));
  const added = [...spare].filter((letter) => !own.has(letter) && LATIN.test(letter) === isLatin);
  // Among small letters the "I" would give itself away.
  const isCapital = isLatin && term === term.toUpperCase();
  const dressed = shuffle(added).map((letter) => (isCapital ? letter.toUpperCase() : letter));
  return shuffleApart([...letters, ...dressed.slice(0, missing)]);
}

const ANSWERS = 4;

/**
 * The right answer among wrong ones. No two of them say the same.
 *
 * @param spare fill up what is missing
 */
export function mixAnswers(right: string, wrong: readonly string[], spare: readonly string[] = []): string[] {
  const answers = [right];
  for (const answer of [...shuffle(wrong), ...shuffle(spare)])
    if (answers.length < ANSWERS && answer.trim() && !isMeaningOf(answer, answers)) answers.push(answer);
  return shuffle(answers);
}

/** With those that questions show, which fit "Anna" as well as "Michael". */
const listMeanings = (term: GameTerm): string[] =>
  getMeanings(term).flatMap((meaning) => [meaning, hideWord(meaning, term.wordPhrase)]);

/** The learner's words, from which games draw what is wrong. */
export class AnswerPool {
  private readonly words: readonly { text: string; meanings: readonly string[] }[];

  constructor(terms: readonly GameTerm[] = []) {
    this.words = terms.map((term) => ({ text: term.wordPhrase, meanings: listMeanings(term) }));
  }

  /** The term among others that mean something else. */
  mixIn(term: GameTerm): string[] {
    const own = listMeanings(term);
    const others = this.words.filter(({ meanings }) => !meanings.some((it) => isMeaningOf(it, own)));
    return mixAnswers(
      term.wordPhrase,
      others.map(({ text }) => text),
    );
  }

  /** The letters to build the term with, and some more. */
  mixLetters(term: GameTerm): string[] {
    return mixLetters(
      term.wordPhrase,
      this.words.map(({ text }) => text),
    );
  }
}
