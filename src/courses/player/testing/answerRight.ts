/*
 * Picks a solver by the mode of the question and drives that question's delegate through its own
 * methods, so a lesson moves on without a view. Each solver reads the right answer from the
 * delegate's state and hands it back as input. A mode without a solver is reported straight to the
 * player as correct.
 */
import { runInAction } from "mobx";
import type { FlashCardDelegate } from "../cards/FlashCardDelegate";
import type { CourseFillDelegate } from "../fill/CourseFillDelegate";
import { ModeCourseGame } from "../ModeCourseGame";
import type { CourseMatchDelegate } from "../match/CourseMatchDelegate";
import { CourseMultiDelegate } from "../multi/CourseMultiDelegate";
import type { ShownQuestion } from "../ObservableCourseGameScreen";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { CourseRearrangeDelegate } from "../rearrange/CourseRearrangeDelegate";
import type { CourseWordDelegate } from "../word/CourseWordDelegate";

/** Answers a question as a learner would who knows everything. */
export function answerRight({ asked, delegate }: ShownQuestion, player: QuestionPlayer): void {
  // The mode alone decides which delegate is assumed. The casts are not checked at run time, so
  // each key must go with the delegate of its mode.
  const solvers: Record<string, () => void> = {
    [ModeCourseGame.MULTIPLE_CHOICE]: () => {
      const { choices, handleMultiSelectAnswer } = delegate as CourseMultiDelegate;
      // With no correct choice findIndex gives -1, which Math.max turns into 0, the first choice.
      handleMultiSelectAnswer(
        Math.max(
          choices.findIndex(({ isCorrect }) => isCorrect),
          0,
        ),
      );
    },
    FILL_IN_THE_BLANK: () => (delegate as CourseFillDelegate).setAnswerWriting(true),
    WORD_CONSTRUCTOR: () => {
      const { gameState, submit } = delegate as CourseWordDelegate;
      gameState.slots.forEach((_, slot) => {
        // Takes the first unused word that fits. Each pick is stored before the next slot is
        // searched, so a word is not used twice.
        const key = gameState.words.findIndex(
          (_, key) => !gameState.slots.includes(key) && gameState.fits(key, slot),
        );
        runInAction(() => {
          gameState.slots[slot] = key;
        });
      });
      submit();
    },
    REARRANGE: () => {
      const { correctAnswerOrder, words, placed, onPressQuestion } = delegate as CourseRearrangeDelegate;
      // Equal words are told apart by index: one already placed is skipped, so a second "the"
      // finds the next copy.
      for (const next of correctAnswerOrder)
        onPressQuestion(words.findIndex((word, index) => word === next && !placed.includes(index)));
    },
    MATCHING: () => {
      const { board, gameState } = delegate as CourseMatchDelegate;
      // Loops over a copy, so that the loop holds even if a match changes answerArr.
      for (const pair of [...gameState.words.answerArr]) {
        board.choose("target", pair);
        board.choose("source", pair);
      }
    },
    FLASH_CARD: () => {
      const { questionsFlashCards, next } = delegate as FlashCardDelegate;
      for (const _ of questionsFlashCards) next();
    },
  };
  const solve = solvers[asked.mode];
  if (solve) solve();
  else player.handleAnswerCorrect({ isSilent: true, speakScore: 100 });
  // A poll is closed by a timer, so under fake timers this happens only once the test moves the
  // clock by 500 ms.
  if (delegate instanceof CourseMultiDelegate && delegate.model.isPoll) setTimeout(delegate.closePoll, 500);
}
