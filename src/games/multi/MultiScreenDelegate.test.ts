/*
 * Plays the choice game through its delegate, without rendering anything, and checks what is left
 * in the stats, the result and the list of opened screens. Each test starts its own game with
 * startPlay, answers by right or wrong instead of by text, and calls goOn to let the game move to
 * its next step. Timers are faked around every test, so no test waits for the real clock.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { multiGame } from "./MultiScreenDelegate";

async function startPlay() {
  const game = await startSkillGame(multiGame);
  // Picks from the answers on offer, as a learner would. For the term "fig" among ["pear", "fig"],
  // true finds index 1 and false finds index 0, the first text that is not the term.
  const answer = (isRight: boolean) => {
    const { randomAnswers = [], vocabularyTerm } = game.gameState.currentQuestion ?? {};
    const index = randomAnswers.findIndex((text) => (text === vocabularyTerm) === isRight);
    game.delegate.handleSelectAnswer(randomAnswers[index]!, index);
  };
  return { ...game, answer };
}

// The three left real let asynchronous work go on while the faked clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

test("three right answers end the play, are saved, and count once each", async () => {
  const game = await startPlay();
  const asked = new Set<string>();
  for (let turn = 0; turn < 3; turn++) {
    asked.add(game.gameState.currentQuestion!.questionId);
    game.answer(true);
    // The second press arrives while the first is still being checked and must be dropped. If it
    // counted, the score would exceed three times the points for a first try.
    game.answer(true);
    await game.goOn();
  }
  const { scorePerWordFirst } = config.multi;
  expect(asked.size).toBe(3);
  expect(game.gameStats).toMatchObject({ indexQuestion: 3, score: 3 * scorePerWordFirst });
  expect(game.result).toMatchObject({ correctAttempts: 3, incorrectAttempts: 0 });
  expect(game.gameState.showResult).toBe(true);
  expect(game.points).toEqual([3 * scorePerWordFirst]);
  // The counts come in after the result, so they have to be waited for.
  await game.until(() => game.screen.counts !== undefined);
  expect(game.screen.counts).toEqual({ due: 0, new: 0 });
});

test("a wrong answer brings the same term back for fewer points, and the third one ends the game", async () => {
  const game = await startPlay();
  const { questionId } = game.gameState.currentQuestion!;
  game.answer(false);
  await game.goOn();
  expect(game.gameState.currentQuestion!.questionId).toBe(questionId);
  game.answer(true);
  await game.goOn();
  // Hearts count up with each failure, from 0. The term was found on the second try, which earns
  // the smaller score, yet it stays an incorrect attempt in the result.
  expect(game.gameStats).toMatchObject({
    heart: 1,
    indexQuestion: 1,
    score: config.multi.scorePerWordSecond,
  });
  expect(game.result).toMatchObject({ correctAttempts: 0, incorrectAttempts: 1 });

  game.answer(false);
  await game.goOn();
  game.answer(false);
  expect(game.gameStats.heart).toBe(2);
  expect(game.opened).toEqual([
    [ScreenName.GAME_OVER_SCREEN, expect.objectContaining({ title: strings.Game_stopped, inCorrect: 2 })],
  ]);
});

test("a paused or abandoned play asks nothing more", async () => {
  const game = await startPlay();
  const first = game.gameState.currentQuestion;
  game.answer(true);
  game.delegate.pause();
  await game.goOn();
  expect(game.gameState.currentQuestion).toBe(first);
  // Calls what the pause handed to the screen it opened, as that screen would on return. Until
  // then the first question has to stay.
  (game.opened[0]![1].continue as () => void)();
  await game.until(() => game.gameState.currentQuestion !== first);
  const second = game.gameState.currentQuestion;
  game.answer(true);
  game.delegate.quit();
  await game.goOn();
  expect(game.gameState.currentQuestion).toBe(second);
});

test("a new play keeps the word books and the way of playing", async () => {
  const game = await startPlay();
  // Set by hand, to show that a restart clears hearts and score but not this flag.
  game.gameStats.isPlayNotPoint = true;
  game.answer(false);
  game.delegate.restart();
  expect(game.gameStats).toMatchObject({ isPlayNotPoint: true, heart: 0, score: 0 });
  expect(game.gameState.currentQuestion).toBeUndefined();
  await game.until(() => game.gameState.isReview);
  expect(game.screen.selectedCategoryNames).toEqual(["Fruit"]);
});
