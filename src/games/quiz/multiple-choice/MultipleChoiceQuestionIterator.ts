import { shuffle } from "@/core/utils/shuffle";
import { AnswerPool } from "../../multi/AnswerPool";
import type { QuizTerm } from "../formatQuizTerms";
import { QuestionList } from "../QuestionList";
import type { MultipleChoiceQuestion } from "./MultipleChoiceQuestion";

/** Asks for every term once. The wrong answers are meanings of the others. */
export class MultipleChoiceQuestionIterator extends QuestionList<MultipleChoiceQuestion> {
  constructor(vocabularyList: readonly QuizTerm[]) {
    const pool = new AnswerPool(vocabularyList.map(({ meaning }) => meaning));
    super(
      shuffle(vocabularyList).map(({ vocabularyId, vocabularyTerm, meaning }) => ({
        questionId: vocabularyId,
        vocabularyTerm,
        answers: pool.mixIn(meaning),
        correctAnswer: meaning,
      })),
    );
  }
}
