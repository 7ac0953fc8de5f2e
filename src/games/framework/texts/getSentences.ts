import { compareText } from "@/core/text/compareText";
import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { splitByWord, type TextPiece } from "@/core/text/splitByWord";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { GameTerm } from "../fetching/formatGameTerms";

const parser = new DefinitionExtraFieldParser();

/** The sentences that hold what the learner has to find, cut at every place where it stands. */
export function getSentences(term: GameTerm): TextPiece[][] {
  const examples = getShownDefinitions(term).flatMap(({ meaning }) => {
    const { context, example } = parser.parse(meaning).extraFields;
    return [...context, ...example].map(([text = ""]) => decodeHTMLEntities(text));
  });
  return [...new Set(term.isPhrase ? [term.contextPhrase] : examples)]
    .filter((text) => !compareText(text, term.wordPhrase))
    .map((text) => splitByWord(text, term.wordPhrase))
    .filter((pieces) => pieces.some(({ isWord }) => isWord));
}
