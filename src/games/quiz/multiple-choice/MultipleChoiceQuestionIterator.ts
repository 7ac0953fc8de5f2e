import { shuffle } from "@/core/utils/shuffle";
import { isMeaningOf } from "@/state/terms/meanings";
import { mixAnswers } from "../../multi/mixAnswers";
import type { QuizTerm } from "../formatQuizTerms";
import { QuestionList } from "../QuestionList";
import type { MultipleChoiceQuestion } from "./MultipleChoiceQuestion";

/** Asks for every term once that the others have a wrong answer for. */
export class MultipleChoiceQuestionIterator extends QuestionList<MultipleChoiceQuestion> {
  constructor(vocabularyList: readonly QuizTerm[]) {
    const all = vocabularyList.map(({ meaning }) => meaning);
    const questions = vocabularyList.map(({ vocabularyId, vocabularyTerm, meaning, meanings }) => ({
      questionId: vocabularyId,
      vocabularyTerm,
      answers: mixAnswers(
        meaning,
        all.filter((other) => !isMeaningOf(other, meanings)),
      ),
      correctAnswer: meaning,
    }));
    super(shuffle(questions.filter(({ answers }) => answers.length > 1)));
  }
}
