import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { MatchItem, MatchPair } from "@/exercises/match/MatchPair";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";

type Clue = "word" | "meaning" | "context" | "image";

/** What goes with what. A turn keeps to one of these, so that its items are told apart by what they say alone. */
const KINDS: readonly (readonly [source: Clue, target: Clue])[] = [
  ["word", "meaning"],
  ["context", "word"],
  ["word", "image"],
];

const parser = new VocabularyExtraFieldParser();

/** The pairs of one turn. */
export function createPairs(terms: readonly GameTerm[]): MatchPair[] {
  const asked = terms.map((term) => {
    const byMeaning = askTerm(term, false, true);
    const image = parser.parse(term.vocabularyText).extraFields.image[0]?.[0];
    const clues: Record<Clue, MatchItem> = {
      word: { text: term.wordPhrase },
      // A term without a meaning has a sentence here.
      meaning: { text: byMeaning.meaning || byMeaning.transcript },
      context: { text: askTerm(term, true, false).transcript },
      image: { image },
    };
    return { term: byMeaning, clues };
  });
  const isPossible = (clue: Clue) => asked.every(({ clues }) => clues[clue].text || clues[clue].image);
  const [kind = KINDS[0]!] = shuffle(KINDS.filter((sides) => sides.every(isPossible)));
  const [source, target] = kind;
  return asked.map(({ term, clues }) => ({ ...term, source: clues[source], target: clues[target] }));
}
