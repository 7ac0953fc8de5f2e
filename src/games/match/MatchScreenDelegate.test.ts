import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { createMatchModel } from "./createMatchModel";
import { MatchQuestionIterator } from "./MatchQuestionIterator";
import { MatchScreenDelegate } from "./MatchScreenDelegate";
import { matchRules } from "./matchRules";

beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function startPlay() {
  const game = await startSkillGame({
    rules: matchRules,
    createModel: createMatchModel,
    createDelegate: (screen, tools) =>
      new MatchScreenDelegate(screen, tools, matchRules, new MatchQuestionIterator()),
  });
  const pairs = game.gameState.words.answerArr.slice();
  const match = (source: number, target: number) => {
    game.delegate.choose("target", pairs[target]!);
    game.delegate.choose("source", pairs[source]!);
  };
  return { ...game, pairs, match };
}

const { scorePerWordFirst, scorePerFalse } = config.match;

test("every pair counts, mistakes and hints lower its points, and the last pair ends the play", async () => {
  const { delegate, gameState, gameStats, result, match, goOn } = await startPlay();
  match(0, 0);
  expect(gameStats).toMatchObject({ indexQuestion: 1, score: scorePerWordFirst });
  match(0, 1);
  match(1, 2);
  expect(gameStats.heart).toBe(1);
  match(1, 1);
  const afterMistake = scorePerWordFirst * (1 - scorePerFalse);
  expect(gameStats).toMatchObject({ indexQuestion: 2, score: scorePerWordFirst + afterMistake });
  delegate.onChooseHint();
  expect(gameState.hintId).toBe(gameState.words.answerArr[2]!.questionId);
  match(2, 2);
  expect(gameStats.score).toBe(scorePerWordFirst + 2 * afterMistake);
  await goOn();
  expect(gameState.showResult).toBe(true);
  expect(result).toMatchObject({ correctAttempts: 2, incorrectAttempts: 1 });
});

test("a hint costs only the pair that it has shown", async () => {
  const { delegate, gameStats, match } = await startPlay();
  delegate.onChooseHint();
  match(0, 0);
  match(1, 1);
  expect(gameStats.score).toBe(scorePerWordFirst * (1 - scorePerFalse) + scorePerWordFirst);
});

test("terms with the same meaning can be paired either way", async () => {
  const { gameStats, pairs, match } = await startPlay();
  runInAction(() => {
    pairs[1]!.target = { ...pairs[0]!.target };
  });
  match(0, 1);
  match(1, 0);
  expect(gameStats).toMatchObject({ indexQuestion: 2, heart: 0 });
});

test("the third wrong pair ends the play, and the pairs found before are saved", async () => {
  const { opened, match, pairs, screen, getTerm, until } = await startPlay();
  const before = await getTerm(pairs[2]!.questionId);
  match(2, 2);
  match(0, 1);
  match(0, 1);
  match(1, 0);
  match(1, 0);
  expect(opened).toEqual([
    [ScreenName.GAME_OVER_SCREEN, expect.objectContaining({ title: strings.Out_of_life, inCorrect: 2 })],
  ]);
  await until(() => screen.counts !== undefined);
  expect((await getTerm(pairs[2]!.questionId))?.level).toBeGreaterThan(before!.level);
});

test("turns are full ones, and no pair is left by itself", () => {
  const questions = new MatchQuestionIterator();
  const { wordPerTurn } = config.match;
  const terms = Array.from({ length: 2 * wordPerTurn + 1 }, (_, index) => ({
    vocabularyId: `${index}`,
    vocabularyText: `${index}`,
    wordPhrase: `${index}`,
    definitions: [],
  }));
  questions.addVocabularyToQueueAndShuffle(terms as never);
  expect([1, 2, 3].map(() => questions.next().length)).toEqual([wordPerTurn, wordPerTurn - 1, 2]);
});
