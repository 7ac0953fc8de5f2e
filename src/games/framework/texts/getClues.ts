import { getMeanings } from "@/state/terms/meanings";
import type { GameTerm } from "../fetching/formatGameTerms";
import { getSentences } from "./getSentences";
import { blankOut } from "./hideWord";

interface Clue {
  text: string;
  /** What the term means there. */
  meaning: string;
}

interface Clues {
  meanings: Clue[];
  /** Sentences with a blank in place of what the learner has to find. */
  contexts: Clue[];
}

/** What a game can ask a term by. */
export const getClues = (term: GameTerm): Clues => ({
  meanings: getMeanings(term).map((meaning) => ({ text: meaning, meaning })),
  contexts: getSentences(term).map(({ pieces, meaning }) => ({ text: blankOut(pieces), meaning })),
});
