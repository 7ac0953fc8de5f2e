import { observable } from "mobx";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { getMeanings, isMeaningOf } from "@/state/terms/meanings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { isSameTerm } from "@/state/terms/writtenAnswers";
import { getRandomInt } from "../framework/getRandomInt";

/** The meaning shown is right when it equals the term's own. */
export class ObservableReflexQuestion {
  @observable accessor vocabularyTerm: string;
  @observable accessor randomMeaning: string;
  @observable accessor correctMeaning: string;

  constructor(vocabularyTerm: string, randomMeaning: string, correctMeaning: string) {
    this.vocabularyTerm = vocabularyTerm;
    this.randomMeaning = randomMeaning;
    this.correctMeaning = correctMeaning;
  }
}

const parser = new VocabularyExtraFieldParser();
/** In characters: what is read at a glance. */
const SHORT = 50;

type PlayedTerm = Pick<SavedTerm, "vocabularyId" | "vocabularyText" | "definitions">;

interface KnownTerm {
  word: string;
  meanings: readonly string[];
}

/** Shows every term once, in about half of the questions with a meaning of its own, else with one of others only. */
export class ReflexQuestionIterator {
  private terms: PlayedTerm[] = [];
  /** All terms seen so far, by id. They also serve later games. */
  private readonly pool = new Map<string, KnownTerm>();

  addVocabularyToQueueAndShuffle(terms: readonly PlayedTerm[]): void {
    this.terms = shuffle([...this.terms, ...terms]);
    for (const term of terms) {
      const word = parser.parse(term.vocabularyText).vocabularyTerm;
      this.pool.set(term.vocabularyId, { word, meanings: getMeanings(term) });
    }
  }

  getNumberOfQuestionLeft(): number {
    return this.terms.length;
  }

  next(): ObservableReflexQuestion | undefined {
    const term = this.terms.shift();
    return term && this.makeQuestion(term);
  }

  reset(): void {
    this.terms = [];
  }

  private makeQuestion({ vocabularyText }: PlayedTerm): ObservableReflexQuestion {
    const { vocabularyTerm } = parser.parse(vocabularyText);
    const known = [...this.pool.values()];
    // A word may have been saved twice, with a meaning each time.
    const own = known.flatMap(({ word, meanings }) => (isSameTerm(word, vocabularyTerm) ? meanings : []));
    const [correctMeaning = ""] = shuffle(pickShort(own));
    const otherMeaning = shuffle(known)
      .flatMap(({ meanings }) => shuffle(pickShort(meanings)))
      .find((meaning) => !isMeaningOf(meaning, own));
    return new ObservableReflexQuestion(
      vocabularyTerm,
      getRandomInt(0, 1) === 1 ? correctMeaning : (otherMeaning ?? correctMeaning),
      correctMeaning,
    );
  }
}

/** Those that can be read in time, or the shortest. */
function pickShort(meanings: readonly string[]): readonly string[] {
  const short = meanings.filter(({ length }) => length <= SHORT);
  return short.length > 0 ? short : [...meanings].sort((a, b) => a.length - b.length).slice(0, 1);
}
