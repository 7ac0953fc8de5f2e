import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { GameTerm } from "../fetching/formatGameTerms";
import { getSentences } from "./getSentences";

const parser = new DefinitionExtraFieldParser();
const BLANK = "_____";

interface Clues {
  meanings: string[];
  /** Sentences with a blank in place of what the learner has to find. */
  contexts: string[];
}

/** What a game can ask a term by. */
export const getClues = (term: GameTerm): Clues => ({
  meanings: getShownDefinitions(term)
    .map(({ meaning }) => parser.parse(meaning).plainMeaning)
    .filter(Boolean),
  contexts: getSentences(term).map((pieces) =>
    pieces.map(({ text, isWord }) => (isWord ? BLANK : text)).join(""),
  ),
});
