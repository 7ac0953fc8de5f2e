import { shuffle } from "@/core/utils/shuffle";
import { isMeaningOf } from "@/state/terms/meanings";
import { hideWord } from "../../framework/texts/hideWord";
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
    const getAnswer = ({ meaning, vocabularyTerm }: QuizTerm) => hideWord(meaning, vocabularyTerm);
    const questions = vocabularyList.map((term) => {
      const { vocabularyId, vocabularyTerm, meanings } = term;
      const getWrong = (terms: readonly QuizTerm[]) =>
        terms.filter((other) => !isMeaningOf(other.meaning, meanings)).map(getAnswer);
      const correctAnswer = getAnswer(term);
      return {
        questionId: vocabularyId,
        vocabularyTerm,
        answers: mixAnswers(correctAnswer, getWrong(vocabularyList), getWrong(others)),
        correctAnswer,
      };
    });
    super(shuffle(questions.filter(({ answers }) => answers.length > 1)));
  }
}
