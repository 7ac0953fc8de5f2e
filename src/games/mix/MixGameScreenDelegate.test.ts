/*
 * Plays whole mix games against a prepared database with fake timers. The startMix helper wraps
 * startSkillGame and adds answerRight, which answers whatever question is current through the same
 * delegate methods that the views use. The tests follow the score, the grades by skill, the levels
 * that are saved, and how the plan shrinks when speaking is left out.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { speechRecognition } from "@/platform/speech-recognition/index.node";
import type { Question } from "@/ui-framework/delegates/Question";
import { type GameOptions, startSkillGame } from "../framework/testing/startSkillGame";
import { planQuestions } from "./MixGameQuestionIterator";
import { mixGame } from "./MixGameScreenDelegate";

// These three stay real, so that promises and database callbacks go on while the clock stands
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function startMix(options?: GameOptions) {
  const game = await startSkillGame(mixGame, options);
  const { delegate, gameState } = game;
  const { wordConstructorDelegate: letters, speakGameDelegate } = delegate;
  const answerRight = async () => {
    // Read anew on each call, since the kind of question changes from one to the next.
    const { mode, vocabularyTerm, randomAnswers } = gameState.currentQuestion!;
    if (mode === ModeMixGame.MULTIPLE_CHOICE)
      delegate.handleSelectAnswer(vocabularyTerm, randomAnswers.indexOf(vocabularyTerm));
    else if (mode === ModeMixGame.FILL_IN_THE_BLANK) delegate.submitText(true, vocabularyTerm);
    else if (mode === ModeMixGame.WORD_CONSTRUCTOR) {
      // Takes for each slot the first letter that fits and isn't placed yet. In a word such as
      // "apple" the second p has to come from another tile than the first.
      for (const slot of gameState.letters.keys())
        letters.onSelectChoice(
          gameState.words.findIndex((_, key) => gameState.fits(key, slot) && !gameState.slots.includes(key)),
        );
      delegate.submitLetters();
    } else {
      // What the recognizer will hear has to be set before the engine starts.
      speechRecognition.next = vocabularyTerm;
      void speakGameDelegate.engine.start();
      // The start isn't awaited, because it needs the fake clock to move: time goes on in steps of
      // 100 ms until there is a result.
      while (!speakGameDelegate.result) await jest.advanceTimersByTimeAsync(100);
      delegate.submitSpeech();
    }
    await game.goOn();
  };
  return { ...game, answerRight };
}

test("each term is asked for in every way, a mistake comes back, and each skill gets its own grades", async () => {
  const game = await startMix();
  const { delegate, gameState, gameStats, screen, answerRight } = game;
  // Three terms in four kinds each.
  expect(gameStats.total).toBe(12);

  const missed = gameState.currentQuestion!.questionId;
  const isSpoken = gameState.currentQuestion!.mode === ModeMixGame.SPEAK;
  // Nobody speaks against the clock.
  if (isSpoken) delegate.handleAnswerInCorrect();
  else game.runOutOfTime();
  await game.goOn();
  // One heart is gone, but the index stays at 0, because the missed question is still to be
  // answered.
  expect(gameStats).toMatchObject({ heart: 1, indexQuestion: 0 });
  // Filled only from the second question on, so the missed one enters the set when it comes back.
  const asked = new Set<string>();
  while (!gameState.showResult) {
    asked.add(gameState.currentQuestion!.questionId);
    await answerRight();
  }
  expect(asked.size).toBe(12);
  // Each kind has its own full points, and a time-up halves none.
  expect(gameStats).toMatchObject({ score: 3 * (40 + 3 * 50), totalScore: 3 * (40 + 3 * 50) });
  // A question that comes back goes to the end of the queue.
  expect([...asked].at(-1)).toBe(missed);
  const { gradeListState, saveState } = screen;
  // This list has an entry for each question, the three lists below one for each term.
  expect(gradeListState.gradeList.size).toBe(12);
  const ids = [...screen.vocabularyList.keys()].sort();
  for (const list of ["gradeInputList", "gradeWritingList", "gradeSpeakList"] as const)
    expect([...gradeListState[list].keys()].sort()).toEqual(ids);
  await game.until(() => screen.counts !== undefined);
  expect(saveState.get()).toBe(ActivityState.INACTIVE);
  const term = (await game.getTerm(ids[0]!))!;
  expect([term.level, term.writing?.level, term.speaking?.level].every((level) => Number(level) > 0)).toBe(
    true,
  );
});

test("words of all skills are played together, and a skill in which a word isn't due keeps its level and time", async () => {
  // Cut to whole seconds, as 12345 ms becomes 12000, because the same value is compared after it
  // has been read back.
  const lastLearnedAt = new Date(Math.floor(Date.now() / 1000) * 1000);
  // Pear and plum have just been learned, so they aren't due for input but still are for writing
  // and speaking.
  const game = await startMix({
    prepare: ({ userDb, models }) =>
      userDb.transaction((transaction) =>
        models.vocabularyModel.updateMultipleVocabulary(
          transaction,
          ["pear", "plum"].map((vocabularyId) => [{ vocabularyId, level: 4, lastLearnedAt }]),
          "local",
        ),
      ),
  });
  expect([...game.screen.vocabularyList.keys()].sort()).toEqual(["apple", "pear", "plum"]);
  while (!game.gameState.showResult) await game.answerRight();
  await game.until(() => game.screen.counts !== undefined);
  // Pear and plum were asked in the input kinds too, yet got no grade there.
  expect([...game.screen.gradeListState.gradeInputList.keys()]).toEqual(["apple"]);
  expect(await game.getTerm("plum")).toMatchObject({
    level: 4,
    lastLearnedAt,
    writing: { level: 3 },
    speaking: { level: 3 },
  });
  expect((await game.getTerm("apple"))?.level).toBe(4);
});

test("who can't speak now is asked for nothing more to say, and can still finish", async () => {
  const dialogs: Question[] = [];
  const game = await startSkillGame({
    ...mixGame,
    // Catches the questions put to the learner instead of showing them, so the test can confirm by
    // hand.
    createDelegate: (screen, tools) => {
      Object.assign(tools.dialogDelegate, { confirm: dialogs.push.bind(dialogs) });
      return mixGame.createDelegate(screen, tools);
    },
  });
  const { delegate, gameState, gameStats } = game;
  const isSpoken = () => gameState.currentQuestion?.mode === ModeMixGame.SPEAK;
  // The order is random, so other questions are skipped until a spoken one comes.
  while (!isSpoken()) {
    delegate.skip();
    await game.goOn();
  }
  delegate.skipSpeech();
  // Nothing changes before the learner has confirmed.
  expect(gameStats.total).toBe(12);
  dialogs[0]!.onConfirm();
  await game.goOn();
  while (!gameState.showResult) {
    expect(isSpoken()).toBe(false);
    delegate.skip();
    await game.goOn();
  }
  // Of the three spoken questions the skipped one still counts and the two ahead are dropped: 12 -
  // 2 = 10.
  expect(gameStats).toMatchObject({ total: 10, indexQuestion: 10 });
});

test("only the chosen kinds are planned, and long terms are not built from letters", () => {
  const terms = [{ wordPhrase: "tea" }, { wordPhrase: "x".repeat(60) }] as never;
  const plan = (...kinds: string[]) => planQuestions(terms, kinds);
  expect(plan("wc")).toHaveLength(1);
  // Two terms in four kinds make 8, less the one with 60 letters to build.
  expect(plan("wc", "speak", "multipleChoice", "fillInTheBlank")).toHaveLength(7);
  const written = plan("multipleChoice", "fillInTheBlank").filter(
    ({ vocabulary }) => vocabulary === terms[0],
  );
  // The two written questions on one term show it in different ways.
  expect(new Set(written.map(({ type }) => type)).size).toBe(2);
});
