/*
 * Plays one question through the game's logic without its view: first wrong, then right with the
 * help of a hint.
 */
import { config } from "@/core/config/config";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { rearrangeGame } from "./RearrangeScreenDelegate";

// Timers are faked, but these three stay real so that awaited work can still settle.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

test("pieces are put in order, taken back and hinted at, and a mistake asks again", async () => {
  const { delegate, gameState, gameStats, goOn } = await startSkillGame(rearrangeGame);
  const { rearrangeDelegate } = delegate;
  const { currentAnswerOrder } = gameState;
  const { questionId, randomAnswers } = gameState.currentQuestion!;
  // The stock must not start in the right order. The wrong answer below depends on this.
  expect(randomAnswers).not.toEqual(gameState.currentQuestion!.correctAnswers);

  // Checking an empty answer must do nothing.
  delegate.check();
  expect(gameState.checking).toBe(false);
  // Pressing the pieces in stock order gives a full but wrong answer. The extra press on piece 0
  // must not add it twice.
  for (const index of randomAnswers.keys()) rearrangeDelegate.onPressQuestion(index);
  rearrangeDelegate.onPressQuestion(0);
  expect(currentAnswerOrder).toHaveLength(randomAnswers.length);
  delegate.check();
  await goOn();
  // After the mistake the question count and the score stand still, and the same question comes
  // back with an empty answer.
  expect(gameStats).toMatchObject({ heart: 1, indexQuestion: 0, score: 0 });
  expect(gameState.currentQuestion!.questionId).toBe(questionId);
  expect(currentAnswerOrder).toHaveLength(0);

  // What stands wrong gives way to the hint.
  const { randomAnswers: again, correctAnswers } = gameState.currentQuestion!;
  rearrangeDelegate.onPressQuestion(again.findIndex((piece) => piece !== correctAnswers[0]));
  rearrangeDelegate.showHint();
  expect(currentAnswerOrder.map((index) => again[index])).toEqual([correctAnswers[0]]);
  rearrangeDelegate.onPressAnswer(0);
  // Equal pieces are told apart by index, so each step looks for one that is not placed yet.
  for (const piece of correctAnswers)
    rearrangeDelegate.onPressQuestion(
      again.findIndex((other, index) => other === piece && !currentAnswerOrder.includes(index)),
    );
  delegate.check();
  await goOn();
  // The second try counts as one question and earns the points, although a hint was used.
  expect(gameStats).toMatchObject({ indexQuestion: 1, score: config.rearrange.scorePerWordSecond });
});
