import { foldCase } from "@/core/text/foldCase";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableMultiQuestion } from "../framework/models/ObservableMultiQuestion";
import { TermQueue } from "../framework/play/TermQueue";
import { getClues } from "../framework/texts/getClues";

const ANSWERS = 4;
const parser = new VocabularyExtraFieldParser();

/** Asks for a term by its meaning or by a sentence that lacks it. */
export class MultiQuestionIterator extends TermQueue<
  ObservableMultiQuestion,
  [withContext: boolean, withDefinition: boolean]
> {
  private answers: readonly string[] = [];

  /** The texts that wrong answers are drawn from. */
  setAllAnswer(answers: readonly string[]): void {
    const distinct = new Map(answers.filter(Boolean).map((answer) => [foldCase(answer), answer]));
    this.answers = [...distinct.values()];
  }

  /** Whether every question can offer enough to choose from. */
  get hasEnoughAnswers(): boolean {
    return this.answers.length >= ANSWERS;
  }

  protected createQuestion(
    term: GameTerm,
    withContext: boolean,
    withDefinition: boolean,
  ): ObservableMultiQuestion {
    const { meanings, contexts } = getClues(term);
    const wanted = [withDefinition ? meanings : [], withContext ? contexts : []].filter(
      ({ length }) => length,
    );
    // A term without what the learner prefers is asked all the same.
    const [clues = meanings.length > 0 ? meanings : contexts] = shuffle(wanted);
    const [clue = ""] = shuffle(clues);
    const isContext = clues === contexts;
    const right = term.wordPhrase;
    const wrong = shuffle(this.answers.filter((answer) => foldCase(answer) !== foldCase(right)));
    const { audio_f, audio_m } = parser.parse(term.vocabularyText).extraFields;
    return new ObservableMultiQuestion(
      term.vocabularyId,
      right,
      isContext ? clue : "",
      shuffle([right, ...wrong.slice(0, ANSWERS - 1)]),
      isContext ? "" : clue,
      // The recording says the whole term, not the part of it that is asked.
      term.isPhrase ? "" : (audio_f[0]?.[0] ?? ""),
      term.isPhrase ? "" : (audio_m[0]?.[0] ?? ""),
    );
  }
}
