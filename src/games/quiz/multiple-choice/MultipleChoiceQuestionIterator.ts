import { shuffle } from "@/core/utils/shuffle";
import { isMeaningOf } from "@/state/terms/meanings";
import { mixAnswers } from "../../multi/AnswerPool";
import type { QuizTerm } from "../formatQuizTerms";
import { QuestionList } from "../QuestionList";

/** Asks for the meaning of a term. */
export interface MultipleChoiceQuestion {
  questionId: string;
  vocabularyTerm: string;
  /** Meanings, of which one is the term's own. */
  answers: readonly string[];
  correctAnswer: string;
}

/** Asks for every term once that there is a wrong answer for. */
export class MultipleChoiceQuestionIterator extends QuestionList<MultipleChoiceQuestion> {
  /** @param others fill up wrong answers that are missing */
  constructor(vocabularyList: readonly QuizTerm[], others: readonly QuizTerm[]) {
    const questions = vocabularyList.map(({ vocabularyId, vocabularyTerm, meaning, meanings }) => {
      const getWrong = (terms: readonly QuizTerm[]) =>
        terms.map((other) => other.meaning).filter((other) => !isMeaningOf(other, meanings));
      return {
        questionId: vocabularyId,
        vocabularyTerm,
        answers: mixAnswers(meaning, getWrong(vocabularyList), getWrong(others)),
        correctAnswer: meaning,
      };
    });
    super(shuffle(questions.filter(({ answers }) => answers.length > 1)));
  }
}
