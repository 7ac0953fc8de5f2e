/*
 * Tests the fill-in-the-blank game, partly through whole plays and partly on a bare game state.
 * The plays run on fake timers, so a test decides when time passes, and `goOn` takes the game to
 * its next step. Expected scores and limits are mostly read from the config, so tuning those
 * values does not break the tests.
 */
import { autorun, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { isBeginningOf } from "@/exercises/writing/isBeginningOf";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import { type GameOptions, startSkillGame } from "../framework/testing/startSkillGame";
import { fillGame, ObservableFillInTheBlankGameState } from "./FillInTheBlankScreenDelegate";

// These three stay real so that promises and other asynchronous work can finish while the clock
// stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

const startPlay = (options?: GameOptions) => startSkillGame(fillGame, options);

test("a right answer that nobody has handed in counts when the time runs out", async () => {
  const { delegate, gameState, gameStats, runOutOfTime } = await startPlay();
  // The answer is typed but never submitted; running out of time has to pick it up.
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
  // The play may ask its terms in any order, so others are skipped until the one that shares its
  // meaning with the added word comes up.
  while (gameState.getAnswer !== "apple") {
    delegate.skip();
    await goOn();
  }
  // The other words are looked up after the question appears, so the field is undefined at first.
  await until(() => gameState.currentQuestion?.answersMore !== undefined);
  expect(gameState.currentQuestion?.answersMore).toEqual(["pome"]);
});

test("a mistake can be mended for fewer points, and a skipped word keeps its level", async () => {
  const game = await startPlay();
  const { delegate, gameState, gameStats, result, screen } = game;
  const { scorePerWordFirst, scorePerFalse } = config.fillInTheBlank;
  delegate.submit("wrong");
  // A wrong answer does not end the question, which leaves room to mend it.
  expect(gameState.checking).toBe(false);
  delegate.submit(gameState.getAnswer);
  await game.goOn();
  // The mistake takes a share off the full score: with 10 points and a share of 0.2, 8 would be
  // left.
  expect(gameStats).toMatchObject({
    score: scorePerWordFirst * (1 - scorePerFalse),
    indexQuestion: 1,
    heart: 0,
  });
  expect(result).toMatchObject({ correctAttempts: 1, incorrectAttempts: 1, rightAtFirstTry: 0 });

  const skipped = gameState.currentQuestion!.questionId;
  // Skipping must stay barred before each of these wrong answers and open up after the last of
  // them.
  for (let times = 0; times < get("numFalseShowSkipFillGame"); times++) {
    expect(delegate.canSkip).toBe(false);
    delegate.submit("wrong");
  }
  expect(delegate.canSkip).toBe(true);
  delegate.skip();
  expect(gameState.showCorrectAnswer).toBe(true);
  await game.goOn();
  expect(gameState.showCorrectAnswer).toBe(false);

  // Read before the play ends, to be compared with what is stored afterwards.
  const { writing: before } = (await game.getTerm(skipped))!;
  const last = gameState.currentQuestion!.questionId;
  delegate.submit(gameState.getAnswer);
  await game.goOn();
  expect(gameState.showResult).toBe(true);
  // The mended word and the last one are right, and just the last at the first try. If the limit
  // were 3, there would be 1 + 3 = 4 wrong attempts; the skip itself adds to neither number.
  expect(result).toMatchObject({
    correctAttempts: 2,
    incorrectAttempts: 1 + get("numFalseShowSkipFillGame"),
    rightAtFirstTry: 1,
  });
  expect(screen.gradeListState.gradeList.has(skipped)).toBe(false);
  expect(screen.gradeListState.gradeList.get(last)).toBe(Grade.SUPERB);
  // The results are stored asynchronously, so the term must not be read back before the counts are
  // there.
  await game.until(() => screen.counts !== undefined);
  expect((await game.getTerm(skipped))!.writing).toEqual(before);
});

// Up to the row of 26 words the configured times hold. At 27 longer ones apply, and three more
// words add 1000 to the time for full points and 5000 to the whole time.
test.each([
  [26, config.fillInTheBlank],
  [27, { timeMaxPoint: 7000, timePerQuestion: 35_000 }],
  [30, { timeMaxPoint: 8000, timePerQuestion: 40_000 }],
])("a term of %d words has its time", (count, { timeMaxPoint, timePerQuestion }) => {
  const term = Array(count).fill("word").join(" ");
  expect(getTimeForTerm(term, "fillInTheBlank")).toEqual({ timeMaxPoint, timePerQuestion });
});

/**
 * Builds a state with one question and no play around it. The time and the hint get values that a
 * reset can be checked against.
 */
function ask(term: string) {
  const clues = { transcript: "", meaning: "", hint: "", audio_f: "", audio_m: "" };
  const currentQuestion = { questionId: "1", vocabularyTerm: term, ...clues };
  const state = new ObservableFillInTheBlankGameState({ started: true, currentQuestion });
  return Object.assign(state, { remainingTime: 9000, currentHint: "a hint" });
}

// The columns are the answer, whether it begins the term and whether it is the whole of it. Case
// and outer spaces do not matter, and blanks alone still count as a beginning. A hyphen or an
// exclamation mark is forgiven in the whole answer but not in a beginning.
test.each([
  ["ICE", true, false],
  ["  ", true, false],
  ["cream", false, false],
  [" ice cream ", true, true],
  ["Ice-cream!", false, true],
  ["ice creams", false, false],
])("of ice cream, %j is the beginning: %s, and the whole: %s", (answer, isBeginning, isWhole) => {
  const state = ask("ice cream");
  // `isCurrentAnswerCorrect` takes the answer from the state, while `isBeginningOf` gets it as an
  // argument.
  state.currentAnswer = answer;
  expect([isBeginningOf(state.getAnswer, answer), state.isCurrentAnswerCorrect]).toEqual([
    isBeginning,
    isWhole,
  ]);
});

test("a restart forgets the question and what was wrong in one step, and keeps the countdown's commands", () => {
  const state = ask("ice");
  const { timerCommandList } = state;
  state.currentAnswer = "i";
  state.numFalseHitEnter.set("1", 2);
  const seen: unknown[] = [];
  // An autorun runs once right away and again after each change that it can see, so it would also
  // record a half-finished reset.
  const stop = autorun(() =>
    seen.push([state.getAnswer, state.currentAnswer, state.numFalseHitEnter.size, state.remainingTime]),
  );
  state.reset(5000);
  stop();
  // Exactly two entries: the state before and the state after. A reset outside a single action
  // would leave more in between.
  expect(seen).toEqual([
    ["ice", "i", 1, 9000],
    ["", "", 0, 5000],
  ]);
  // The hint is not cleared by the reset either.
  expect(state).toMatchObject({ timerCommandList, currentHint: "a hint" });
});
