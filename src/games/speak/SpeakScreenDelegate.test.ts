/*
 * Plays the speak game against a fake speech recogniser whose next result, permission and
 * installation the tests set by hand. The helper say runs a whole try, from opening the microphone
 * to the judged result, and submit then passes that result to the game. The tests cover scoring,
 * skipping, silence and refusal, pausing, running out of hearts, and the choice of notes.
 */
import { config } from "@/core/config/config";
import { get, set } from "@/core/config/remoteSettings";
import { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { speechRecognition } from "@/platform/speech-recognition/index.node";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { speakGame } from "./SpeakScreenDelegate";

beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => {
  jest.useRealTimers();
  // The recogniser is one object shared by the tests, so what a test switched off has to be
  // switched on again.
  Object.assign(speechRecognition, { isInstalled: true, isAllowed: true });
});

async function startSpeaking() {
  const game = await startSkillGame(speakGame);
  const { speakGameDelegate } = game.delegate;
  const { engine } = speakGameDelegate;
  const say = async (text: string) => {
    // Must be set before the engine starts, as this is what the fake recogniser will report as
    // heard.
    speechRecognition.next = text;
    let isOver = false;
    // The engine waits on faked timers, so awaiting it directly could hang. A flag is raised when
    // it ends, also on failure, and the clock moves in steps of 100 ms until then.
    engine.start().finally(() => {
      isOver = true;
    });
    while (!isOver) await jest.advanceTimersByTimeAsync(100);
  };
  return { ...game, speakGameDelegate, engine, say };
}

test("the last try counts, by how well it was said, and moves the speaking level alone", async () => {
  const { say, speakGameDelegate, delegate, gameState, gameStats, ...game } = await startSpeaking();
  const { questionId, vocabularyTerm } = gameState.currentQuestion!;
  const before = (await game.getTerm(questionId))!;
  await say("nothing of the kind");
  // 30 is the score from which an answer passes, so this first try would have been a wrong answer.
  expect(speakGameDelegate.result?.score).toBeLessThan(30);
  await say(vocabularyTerm);
  expect(speakGameDelegate.result?.score).toBe(100);
  delegate.submit();
  // The second submit finds the question already answered and must change nothing: indexQuestion
  // is 1 afterwards, not 2.
  delegate.submit();
  await game.goOn();
  expect(gameStats).toMatchObject({ score: config.speak.scorePerWordFirst, indexQuestion: 1, heart: 0 });
  expect(speakGameDelegate.result).toBeUndefined();

  const failed = gameState.currentQuestion!.questionId;
  await say("xyz");
  delegate.submit();
  await game.goOn();
  expect(gameStats).toMatchObject({ indexQuestion: 2, heart: 1 });
  expect(gameState.currentQuestion!.questionId).not.toBe(failed);

  // A skipped question ends the round of three without a grade: the list below holds two entries,
  // and the attempts are one right and one wrong.
  delegate.skip();
  await game.goOn();
  expect(gameState.showResult).toBe(true);
  expect(game.screen.result).toMatchObject({ correctAttempts: 1, incorrectAttempts: 1, rightAtFirstTry: 0 });
  expect([...game.screen.gradeListState.gradeList]).toEqual([
    [questionId, Grade.SUPERB],
    [failed, Grade.POOR],
  ]);
  await game.until(() => game.screen.counts !== undefined);
  const after = (await game.getTerm(questionId))!;
  expect(after.speaking).not.toEqual(before.speaking);
  // Speaking has a level of its own, and the term's general level must stay as it was.
  expect(after.level).toBe(before.level);
});

test.each([
  ["elevator / lift", "lift"],
  ["to give up (something)", "give up"],
])("for “%s” it is enough to say “%s”", async (term, said) => {
  const { say, speakGameDelegate } = await startSpeaking();
  // Replaces the text to be said directly, without going through a question of the game.
  speakGameDelegate.ask(term);
  await say(said);
  expect(speakGameDelegate.result?.score).toBe(100);
});

test("what was not heard costs nothing", async () => {
  const { say, speakGameDelegate, engine, delegate, gameStats } = await startSpeaking();
  await say("");
  expect(engine.problem).toBe("silence");
  speechRecognition.isAllowed = false;
  // Refusal ends the start before a recording begins, so this can be awaited without moving the
  // clock.
  await engine.start();
  expect(engine).toMatchObject({ problem: "refused", status: STATUS.ready, hasRecording: false });

  // Learners can compare by ear what their device can't.
  Object.assign(speechRecognition, { isAllowed: true, isInstalled: false });
  // Not awaited yet: with no recogniser installed the recording goes on until stop is called.
  const end = engine.start();
  while (engine.status !== STATUS.recording) await jest.advanceTimersByTimeAsync(100);
  engine.stop();
  await end;
  expect(engine).toMatchObject({ problem: "unavailable", status: STATUS.ready, hasRecording: true });
  // There is no result to hand over, so submitting costs no heart and the question stays.
  delegate.submit();
  expect(speakGameDelegate.result).toBeUndefined();
  expect(gameStats).toMatchObject({ heart: 0, indexQuestion: 0 });
});

test("a pause closes the microphone, but keeps a try that is over", async () => {
  const { say, speakGameDelegate, engine, delegate, gameState } = await startSpeaking();
  await say(gameState.currentQuestion!.vocabularyTerm);
  // The try has already been judged, so stopping has nothing to cut off and the score remains.
  speakGameDelegate.stopListening();
  expect(speakGameDelegate.result?.score).toBe(100);

  // Without a recogniser the engine stays in the recording state, which gives the pause something
  // to interrupt.
  speechRecognition.isInstalled = false;
  void engine.start();
  while (engine.status !== STATUS.recording) await jest.advanceTimersByTimeAsync(100);
  delegate.pause();
  expect(engine.status).toBe(STATUS.ready);
});

test("wrong answers end the game when the hearts are used up", async () => {
  const { say, delegate, goOn, opened, gameState, screen, getTerm, until } = await startSpeaking();
  const { questionId } = gameState.currentQuestion!;
  const before = await getTerm(questionId);
  // One failed try per heart, so the loop follows the configured number.
  for (let heart = 0; heart < config.speak.heart; heart++) {
    await say("xyz");
    delegate.submit();
    await goOn();
  }
  expect(opened.at(-1)?.[0]).toBe(ScreenName.GAME_OVER_SCREEN);
  await until(() => screen.counts !== undefined);
  expect((await getTerm(questionId))?.speaking).not.toEqual(before?.speaking);
});

test("whoever keeps failing hears the next note each time", async () => {
  const note = ["a", "b"].map((en) => ({ icon: "iconType1", en, vi: en, zh: en }));
  const [band] = get("dataColorsSpeakGame");
  // A single band from 0 points up catches any score, and isIncrementNote makes the number of
  // tries pick the note instead of chance.
  set("dataColorsSpeakGame", [{ ...band!, point: 0, isIncrementNote: true, note }]);
  const { say, speakGameDelegate } = await startSpeaking();
  const texts: unknown[] = [];
  for (const _ of [1, 2, 3]) {
    await say("xyz");
    texts.push(speakGameDelegate.result?.note?.text);
  }
  // The index runs 0, 1, 2 over two notes; past the end the last one is repeated, hence "b" twice.
  expect(texts).toEqual(["a", "b", "b"]);
});
