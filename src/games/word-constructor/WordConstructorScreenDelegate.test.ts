/*
 * Plays the word game through its delegates on fake timers and checks the letters placed, the
 * hints and the score. Each test starts a game, swaps in a term of its own, then presses letters
 * by their index in the letter list.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { wordConstructorGame } from "./WordConstructorScreenDelegate";

// Promises and queued callbacks rest on these three, so they stay real while the timers are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function startPlay() {
  const game = await startSkillGame(wordConstructorGame);
  const { gameState, delegate } = game;
  const letters = delegate.wordConstructorDelegate;
  /** Asks for a term of the test's own. */
  const ask = (term: string, words: string[]) =>
    runInAction(() => {
      // The rest of the running question is kept. One action covers the new term and the reset, so
      // observers don't see the term with the old places.
      gameState.currentQuestion = { ...gameState.currentQuestion!, vocabularyTerm: term, words };
      gameState.resetSession();
    });
  // Compares with undefined because key 0 is a real letter. Keys 0 and 2 and two empty places read
  // as "bà__".
  const read = () => gameState.slots.map((key) => (key === undefined ? "_" : gameState.words[key])).join("");
  return { ...game, letters, ask, read };
}

test("letters go to the first free place and back, and hints put them right for good", async () => {
  const { gameState, letters, ask, read } = await startPlay();
  ask("ôn-B à", ["b", "n", "à", "ô"]);
  letters.onSelectChoice(0);
  // The second press of the same letter must do nothing, as each key can be placed once.
  letters.onSelectChoice(0);
  letters.onSelectChoice(2);
  expect(read()).toBe("bà__");
  letters.onRemoveSelectChoice(0);
  letters.onSelectChoice(1);
  expect(read()).toBe("nà__");
  letters.onChooseHint();
  expect(read()).toBe("ôà__");
  letters.onRemoveSelectChoice(0);
  letters.onChooseHint();
  letters.onChooseHint();
  letters.onChooseHint();
  // The letter put right by a hint can't be taken back, and the fourth hint asked for changes
  // nothing, as three is the limit here.
  expect(read()).toBe("ônb_");
  expect(letters.hintsLeft).toBe(0);
  letters.onSelectChoice(2);
  expect(gameState.isCorrect).toBe(true);
});

test.each([
  [0, 1],
  [1, 1 - config.wordConstructor.scorePerFalse],
  [2, 1 - 4 * config.wordConstructor.scorePerFalse],
  [3, 0],
])("with %d hints a word brings %d of its points", async (hints, share) => {
  const { delegate, gameStats, letters, ask } = await startPlay();
  ask("noon", ["o", "n", "n", "o"]);
  for (let times = 0; times < hints; times++) letters.onChooseHint();
  // Even three hints leave one of the four places empty, so this submit must be ignored and the
  // question stays the same.
  delegate.onSubmit();
  expect(gameStats.indexQuestion).toBe(0);
  // The keys 1, 0, 3, 2 spell n, o, o, n.
  for (const key of [1, 0, 3, 2]) letters.onSelectChoice(key);
  delegate.onSubmit();
  expect(gameStats.indexQuestion).toBe(1);
  expect(gameStats.score).toBe(Math.round(config.wordConstructor.scorePerWordFirst * share));
});
