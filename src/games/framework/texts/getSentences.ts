import { compareText } from "@/core/text/compareText";
import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { splitByWord, type TextPiece } from "@/core/text/splitByWord";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { getMeanings } from "@/state/terms/meanings";
import type { GameTerm } from "../fetching/formatGameTerms";

export interface Sentence {
  text: string;
  /** Cut at every place where the word stands. */
  pieces: readonly TextPiece[];
  /** What the word means in it: a term may have other meanings as well. */
  meaning: string;
}

const parser = new DefinitionExtraFieldParser();

/** The sentences that hold what the learner has to find. */
export function getSentences(term: GameTerm): Sentence[] {
  const examples = getShownDefinitions(term).flatMap((definition) => {
    const { plainMeaning, extraFields } = parser.parse(definition.meaning);
    const texts = [...extraFields.context, ...extraFields.example];
    return texts.map(([text = ""]) => [decodeHTMLEntities(text), plainMeaning] as const);
  });
  const [firstMeaning = ""] = getMeanings(term);
  return [...new Map(term.isPhrase ? [[term.contextPhrase, firstMeaning]] : examples)]
    .filter(([text]) => !compareText(text, term.wordPhrase))
    .map(([text, meaning]) => ({ text, meaning, pieces: splitByWord(text, term.wordPhrase) }))
    .filter(({ pieces }) => pieces.some(({ isWord }) => isWord));
}
