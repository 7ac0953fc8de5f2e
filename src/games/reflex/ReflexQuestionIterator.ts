import { shuffle } from "@/core/utils/shuffle";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { getRandomInt } from "../framework/getRandomInt";
import { ObservableReflexQuestion } from "./ObservableReflexQuestion";

const termParser = new VocabularyExtraFieldParser();
const definitionParser = new DefinitionExtraFieldParser();

type PlayedTerm = Pick<SavedTerm, "vocabularyId" | "vocabularyText" | "definitions">;

const getMeanings = (term: PlayedTerm): string[] =>
  getShownDefinitions(term)
    .map(({ meaning }) => definitionParser.parse(meaning).plainMeaning)
    .filter(Boolean);

/** Shows every term once, with a meaning that is its own in at least half of the questions. */
export class ReflexQuestionIterator {
  private terms: PlayedTerm[] = [];
  /** The meanings of all terms seen so far, by term. They also serve later games. */
  private readonly pool = new Map<string, string[]>();

  addVocabularyToQueueAndShuffle(terms: readonly PlayedTerm[]): void {
    this.terms = shuffle([...this.terms, ...terms]);
    for (const term of terms) this.pool.set(term.vocabularyId, getMeanings(term));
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

  private makeQuestion({ vocabularyId, vocabularyText }: PlayedTerm): ObservableReflexQuestion {
    const [correctMeaning = ""] = shuffle(this.pool.get(vocabularyId) ?? []);
    const others = [...this.pool].flatMap(([id, meanings]) => (id === vocabularyId ? [] : meanings));
    const [otherMeaning = correctMeaning] = shuffle(others);
    return new ObservableReflexQuestion(
      termParser.parse(vocabularyText).vocabularyTerm,
      getRandomInt(0, 1) === 1 ? correctMeaning : otherMeaning,
      correctMeaning,
    );
  }
}
