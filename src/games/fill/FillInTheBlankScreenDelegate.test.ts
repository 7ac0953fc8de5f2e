import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import { type GameOptions, startSkillGame } from "../framework/testing/startSkillGame";
import { createFillModel, FillInTheBlankQuestionIterator, fillRules } from "./FillInTheBlankScreen";
import { FillInTheBlankScreenDelegate } from "./FillInTheBlankScreenDelegate";

beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

const startPlay = (options?: GameOptions) =>
  startSkillGame(
    {
      rules: fillRules,
      createModel: createFillModel,
      createDelegate: (screen, tools) =>
        new FillInTheBlankScreenDelegate(screen, tools, fillRules, new FillInTheBlankQuestionIterator()),
    },
    options,
  );

test("a right answer that nobody has handed in counts when the time runs out", async () => {
  const { delegate, gameState, gameStats, runOutOfTime } = await startPlay();
  delegate.type(gameState.getAnswer);
  runInAction(() => {
    gameState.remainingTime = 0;
  });
  runOutOfTime();
  expect(gameStats).toMatchObject({
    heart: 0,
    indexQuestion: 1,
    score: config.fillInTheBlank.scorePerWordFirst,
  });
});

test("a question knows the learner's other words with its meaning", async () => {
  const pome = new VocabularyBuilder().build({
    vocabularyId: "pome",
    vocabularyText: "pome",
    definitions: [{ meaning: "Quả táo" }],
  });
  const { delegate, gameState, until, goOn } = await startPlay({
    prepare: ({ userDb, models }) =>
      userDb.transaction((transaction) =>
        models.vocabularyModel.insertMultipleVocabulary(transaction, [[pome, ENGLISH]], "local"),
      ),
  });
  while (gameState.getAnswer !== "apple") {
    delegate.skip();
    await goOn();
    delegate.endFadeOut();
  }
  await until(() => gameState.currentQuestion?.answersMore !== undefined);
  expect(gameState.currentQuestion?.answersMore).toEqual(["pome"]);
});

test("a mistake can be mended for fewer points, and a skipped word keeps its level", async () => {
  const game = await startPlay();
  const { delegate, gameState, gameStats, result, screen } = game;
  const { scorePerWordFirst, scorePerFalse } = config.fillInTheBlank;
  delegate.submit("wrong");
  expect(gameState.checking).toBe(false);
  delegate.submit(gameState.getAnswer);
  await game.goOn();
  expect(gameState).toMatchObject({ shouldRunFadeOutAnimation: true, checking: true });
  delegate.endFadeOut();
  expect(gameStats).toMatchObject({
    score: scorePerWordFirst * (1 - scorePerFalse),
    indexQuestion: 1,
    heart: 0,
  });
  expect(result).toMatchObject({ correctAttempts: 1, incorrectAttempts: 1, rightAtFirstTry: 0 });

  const skipped = gameState.currentQuestion!.questionId;
  for (let times = 0; times < get("numFalseShowSkipFillGame"); times++) {
    expect(delegate.canSkip).toBe(false);
    delegate.submit("wrong");
  }
  expect(delegate.canSkip).toBe(true);
  delegate.skip();
  expect(gameState.showCorrectAnswer).toBe(true);
  await game.goOn();
  delegate.endFadeOut();
  expect(gameState.showCorrectAnswer).toBe(false);

  const { writing: before } = (await game.getTerm(skipped))!;
  const last = gameState.currentQuestion!.questionId;
  delegate.submit(gameState.getAnswer);
  await game.goOn();
  expect(gameState.showResult).toBe(true);
  expect(result).toMatchObject({
    correctAttempts: 2,
    incorrectAttempts: 1 + get("numFalseShowSkipFillGame"),
    rightAtFirstTry: 1,
  });
  expect(screen.gradeListState.gradeList.has(skipped)).toBe(false);
  expect(screen.gradeListState.gradeList.get(last)).toBe(Grade.SUPERB);
  await game.until(() => screen.counts !== undefined);
  expect((await game.getTerm(skipped))!.writing).toEqual(before);
});

test.each([
  [26, config.fillInTheBlank],
  [27, { timeMaxPoint: 7000, timePerQuestion: 35_000 }],
  [30, { timeMaxPoint: 8000, timePerQuestion: 40_000 }],
])("a term of %d words has its time", (count, { timeMaxPoint, timePerQuestion }) => {
  const term = Array(count).fill("word").join(" ");
  expect(getTimeForTerm(term, "fillInTheBlank")).toEqual({ timeMaxPoint, timePerQuestion });
});
