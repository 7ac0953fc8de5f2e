import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { MatchItem, MatchPair } from "@/exercises/match/ObservableMatchGameState";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import type { QuestionQueue } from "../framework/play/TermQueue";

/** Deals the terms of a play in turns. */
export class MatchQuestionIterator implements QuestionQueue {
  private terms: GameTerm[] = [];
  private others: readonly GameTerm[] = [];

  /** Words to choose from beside a single term, which would be no question. */
  setOthers(terms: readonly GameTerm[]): void {
    this.others = terms;
  }

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    this.terms = terms.length > 1 || this.others.length > 0 ? shuffle(terms) : [];
  }

  getNumberOfQuestionLeft(): number {
    return this.terms.length;
  }

  next(): MatchPair[] {
    const { wordPerTurn } = config.match;
    // A last pair by itself would be no question.
    const leavesOne = this.terms.length === wordPerTurn + 1;
    const terms = this.terms.splice(0, leavesOne ? wordPerTurn - 1 : wordPerTurn);
    const others = terms.length === 1 ? this.others.slice(0, wordPerTurn - 1) : [];
    return createPairs([...terms, ...others]).map((pair, index) => ({
      ...pair,
      isExtra: index >= terms.length,
    }));
  }

  reset(): void {
    this.terms = [];
  }
}

/** In characters: five of them fit on a phone, and are read in time. */
const LONGEST_SENTENCE = 80;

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
  const known = terms.map((term) => ({ term, meanings: getMeanings(term) }));
  const asked = known.map((one) => {
    const { term, meanings } = one;
    const others = known.filter((other) => other !== one);
    const isShared = (meaning: string) => others.some((other) => isMeaningOf(meaning, other.meanings));
    const own = meanings.filter((meaning) => !isShared(meaning));
    const byMeaning = askTerm(term, false, true);
    const { transcript: sentence } = askTerm(term, true, false);
    const image = parser.parse(term.vocabularyText).extraFields.image[0]?.[0];
    const clues: Record<Clue, MatchItem> = {
      word: { text: term.wordPhrase },
      // A term without a meaning has a sentence here.
      meaning: { text: shuffle(own)[0] ?? (byMeaning.meaning || byMeaning.transcript) },
      context: { text: sentence.length <= LONGEST_SENTENCE ? sentence : "" },
      image: { image },
    };
    return { term: byMeaning, meanings, clues, isUnique: own.length === meanings.length };
  });
  const isPossible = (clue: Clue) => asked.every(({ clues }) => clues[clue].text || clues[clue].image);
  // Neither a sentence nor a picture tells apart what means the same.
  const areUnique = asked.every(({ isUnique }) => isUnique);
  const possible = KINDS.filter((sides) => sides.every(isPossible) && (areUnique || sides === KINDS[0]));
  const [kind = KINDS[0]!] = shuffle(possible);
  const [source, target] = kind;
  return asked.map(({ term, meanings, clues }) => ({
    ...term,
    source: clues[source],
    target: clues[target],
    meanings: target === "meaning" ? meanings : undefined,
  }));
}
