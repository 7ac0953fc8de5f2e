import { getMeanings } from "@/state/terms/meanings";
import type { GameTerm } from "../fetching/formatGameTerms";
import { getSentences } from "./getSentences";

const BLANK = "_____";

interface Clues {
  meanings: string[];
  /** Sentences with a blank in place of what the learner has to find. */
  contexts: string[];
}

/** What a game can ask a term by. */
export const getClues = (term: GameTerm): Clues => ({
  meanings: getMeanings(term),
  contexts: getSentences(term).map((pieces) =>
    pieces.map(({ text, isWord }) => (isWord ? BLANK : text)).join(""),
  ),
});
