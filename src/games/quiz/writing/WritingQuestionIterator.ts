/*
 * Turns the quiz terms into writing questions, shuffled once when the list is built. The meaning
 * is what is asked, and the rest of the term goes under `testingVocabulary`.
 */
import { shuffle } from "@/core/utils/shuffle";
import { timeFromNow } from "@/database/schedulers/timeFromNow";
import type { QuizTerm } from "../formatQuizTerms";
import { QuestionList } from "../QuestionList";

/** Asks for a term by its meaning. */
export interface WritingQuestion {
  meaning: string;
  testingVocabulary: Pick<
    QuizTerm,
    "vocabularyId" | "vocabularyTerm" | "pronunciation" | "audio_f" | "audio_m"
  > & {
    /**
     * `lastWrittenFromNow` is empty for a term that was never written, so look at
     * `hasBeenWrittenBefore` first.
     */
    writing: { hasBeenWrittenBefore: boolean; lastWrittenFromNow: string };
  };
}

/** Asks for every term once. */
export class WritingQuestionIterator extends QuestionList<WritingQuestion> {
  /**
   * `meaning` and `lastWrittenAt` are taken out of the term before the rest is spread.
   */
  constructor(vocabularyList: readonly QuizTerm[]) {
    super(
      shuffle(vocabularyList).map(({ meaning, lastWrittenAt, ...term }) => ({
        meaning,
        testingVocabulary: {
          ...term,
          writing: {
            hasBeenWrittenBefore: lastWrittenAt !== null,
            lastWrittenFromNow: lastWrittenAt ? timeFromNow(lastWrittenAt) : "",
          },
        },
      })),
    );
  }
}
