import { foldCase } from "@/core/text/foldCase";
import { shuffle } from "@/core/utils/shuffle";
import type { QuizTerm } from "../formatQuizTerms";
import { QuestionList } from "../QuestionList";
import type { MultipleChoiceQuestion } from "./MultipleChoiceQuestion";

const ANSWERS = 4;

/** Asks for every term once. The wrong answers are meanings of the others. */
export class MultipleChoiceQuestionIterator extends QuestionList<MultipleChoiceQuestion> {
  constructor(vocabularyList: readonly QuizTerm[]) {
    const meanings = new Map(vocabularyList.map(({ meaning }) => [foldCase(meaning), meaning]));
    super(
      shuffle(vocabularyList).map(({ vocabularyId, vocabularyTerm, meaning }) => {
        const others = [...meanings].flatMap(([folded, text]) =>
          folded === foldCase(meaning) ? [] : [text],
        );
        return {
          questionId: vocabularyId,
          vocabularyTerm,
          answers: shuffle([meaning, ...shuffle(others).slice(0, ANSWERS - 1)]),
          correctAnswer: meaning,
        };
      }),
    );
  }
}
