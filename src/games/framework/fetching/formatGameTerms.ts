import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { removeBracketAll } from "@/core/text/removeBracketAll";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { SavedTerm } from "@/state/terms/SavedTerm";

/**
 * One of the parts that a text marks with square brackets, without them; empty when there is none.
 * With `maxLength`, only parts that are no longer than that, brackets included, are drawn.
 */
export function getRandomWordHighlightWithRule(text: string, maxLength?: number): string {
  const marked = text.match(/\[.*?\]/g) ?? [];
  const candidates = maxLength ? marked.filter(({ length }) => length <= maxLength) : marked;
  return removeBracketAll(candidates[Math.floor(Math.random() * candidates.length)] ?? "");
}

/** A term as the games play it. */
export interface GameTerm extends SavedTerm {
  isPhrase: boolean;
  /** What is shown: the term, or the sentence that a phrase stands in. */
  contextPhrase: string;
  /** What the learner has to find: the term, or one marked part of that sentence. */
  wordPhrase: string;
}

const vocabularyParser = new VocabularyExtraFieldParser();
const definitionParser = new DefinitionExtraFieldParser();

/**
 * Adds to the records what the games play with, and drops those that are too long.
 *
 * @param maxLength of what is to be found; 0 keeps every term
 * @param usesTermLength the term itself is measured, also that of a phrase
 */
export function formatGameTerms(
  terms: readonly SavedTerm[],
  maxLength = 0,
  usesTermLength = false,
): GameTerm[] {
  return terms.flatMap((term) => {
    const { vocabularyTerm, isPhrase } = vocabularyParser.parse(term.vocabularyText);
    const phrase = term.definitions
      .map(({ meaning }) => definitionParser.parse(meaning))
      .findLast((it) => it.isPhrase);
    const text = phrase ? phrase.context || phrase.exam : vocabularyTerm;
    const wordPhrase = (phrase && getRandomWordHighlightWithRule(text, maxLength)) || vocabularyTerm;
    const formatted = Object.assign(term, {
      isPhrase: isPhrase || phrase !== undefined,
      contextPhrase: decodeHTMLEntities(removeBracketAll(text)),
      wordPhrase,
    });
    const { length } = usesTermLength ? vocabularyTerm : wordPhrase;
    return maxLength && length > maxLength ? [] : [formatted];
  });
}
