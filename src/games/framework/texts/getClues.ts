import { compareText } from "@/core/text/compareText";
import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { GameTerm } from "../fetching/formatGameTerms";
import { splitByWord } from "./splitByWord";

const parser = new DefinitionExtraFieldParser();
const BLANK = "_____";

interface Clues {
  meanings: string[];
  /** Sentences with a blank in place of what the learner has to find. */
  contexts: string[];
}

/** What a game can ask a term by. */
export function getClues(term: GameTerm): Clues {
  const parsed = getShownDefinitions(term).map(({ meaning }) => parser.parse(meaning));
  const examples = parsed.flatMap(({ extraFields: { context, example } }) =>
    [...context, ...example].map(([text = ""]) => decodeHTMLEntities(text)),
  );
  const sentences = term.isPhrase ? [term.contextPhrase] : examples;
  return {
    meanings: parsed.map(({ plainMeaning }) => plainMeaning).filter(Boolean),
    contexts: [...new Set(sentences)]
      .filter((text) => !compareText(text, term.wordPhrase))
      .map((text) => splitByWord(text, term.wordPhrase))
      .filter((pieces) => pieces.some(({ isWord }) => isWord))
      .map((pieces) => pieces.map(({ text, isWord }) => (isWord ? BLANK : text)).join("")),
  };
}
