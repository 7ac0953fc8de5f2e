/*
 * Plays whole lessons and tests against a local server, through the same delegates that the views
 * use. Learners are opened by email, and most checks compare the model on the screen with the
 * progress that reached the course store. Time is faked, so the pauses after an answer cost
 * nothing, while until waits for what arrives later. The helpers at the top and takeTest bring a
 * learner to a lesson or into a running test; each test then answers, fails or leaves from there.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { httpClient } from "@/core/request/httpClient";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { ObservableScaleXCommand } from "@/exercises/commands/ObservableCommandList";
import type { VideoDetailParams } from "@/video/detail/VideoDetailParams";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { getLessonPercent } from "../lesson/getLessonPercent";
import type { CourseGameParams } from "./CourseGameParams";
import type { CourseFillDelegate } from "./fill/CourseFillDelegate";
import type { CourseMultiDelegate } from "./multi/CourseMultiDelegate";
import { openPlayer } from "./testing/openPlayer";
import type { CourseWordDelegate } from "./word/CourseWordDelegate";

let server: TestServer;
beforeAll(async () => {
  // Keeps failures that the tests cause on purpose out of the output.
  setFailureReporter(() => {});
  server = await startTestServer();
});
afterAll(() => server.close());
// Only timers are faked. The three that stay real carry promises and Node's own input and output,
// without which the requests to the server would never finish.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

type Learner = Awaited<ReturnType<typeof openPlayer>>;

/**
 * Gives just enough to open a lesson of the first unit. What the learner has reached is not in it,
 * so a test that goes on with a lesson has to add the progress itself.
 */
const getLesson = ({ rootStore }: Learner, index = 0): Partial<CourseGameParams> => {
  const unit = rootStore.courseStore.units[0]!;
  const lesson = unit.lessonList[index]!;
  return { idLesson: lesson.id, unitId: unit._id, path: lesson.path };
};

/**
 * The ids are turned into strings because the progress is stored under string keys. Undefined as
 * long as nothing was kept for the unit or the lesson.
 */
const getProgress = ({ rootStore }: Learner, { unitId, idLesson }: Partial<CourseGameParams>) =>
  rootStore.courseStore.courseProgress.get(String(unitId))?.lessonProgress[String(idLesson)];

test("a lesson played without a mistake is finished with full points, which it gives only once", async () => {
  const learner = await openPlayer(server, "player@example.com");
  const lesson = getLesson(learner);
  const nextLesson = jest.fn();
  const first = await learner.play({ ...lesson, nextLesson });
  const { gameStats } = first.screen;
  while (first.screen.phase === "playing") await first.answer();
  expect(first.screen.phase).toBe("result");
  expect(gameStats.indexProgress).toBe(gameStats.total);
  // The bonus is taken off first, since fullPoint covers only the answers themselves.
  expect(gameStats.score - gameStats.bonus).toBe(first.delegate.fullPoint);
  // One entry in the list means that the points were given in one go, bonus included, and not
  // answer by answer.
  expect(learner.points).toEqual([gameStats.score]);
  await learner.until(() => getProgress(learner, lesson)?.isFinish === true);
  expect(getProgress(learner, lesson)).toMatchObject({ isFinish: true, percent: 100 });

  // The player closes and the next lesson is opened, once.
  first.delegate.goOn();
  expect(learner.opened).toEqual([["left"]]);
  expect(nextLesson).toHaveBeenCalledTimes(1);

  first.delegate.restart();
  await learner.until(() => first.screen.currentQuestion !== undefined);
  expect(gameStats).toMatchObject({ indexQuestion: 0, score: 0 });

  const again = await learner.play(lesson);
  // The answer waits for overDue. It then moves the finished lesson on to index 1, but the score
  // stays 0.
  await learner.until(() => again.screen.observableCourseReview.overDue);
  await again.answer();
  expect(again.screen.gameStats).toMatchObject({ indexQuestion: 1, score: 0 });
});

test("a lesson that was left goes on at the question that was not passed", async () => {
  const learner = await openPlayer(server, "leaver@example.com");
  const lesson = getLesson(learner);
  const first = await learner.play(lesson);
  await first.answer();
  await first.answer();
  // Noted before leaving, to be compared with the second player. Two right answers have led to
  // index 2, so this is the third question.
  const { id } = first.screen.currentQuestion!.asked;
  const { score, indexProgress, total } = first.screen.gameStats;
  // Kept before the learner leaves: the app may end first.
  await learner.until(() => getProgress(learner, lesson)?.currentIndex === 2);
  first.delegate.quit();
  expect(learner.opened).toEqual([["left"]]);

  // The progress is kept under questionArray, while the player takes it as lessonProgress; the
  // other fields have the same names in both.
  const { questionArray, ...progress } = getProgress(learner, lesson)!;
  expect(progress).toMatchObject({ isFinish: false, percent: 0 });
  // The lesson's card tells what the player did.
  expect(getLessonPercent(progress)).toBe(Math.round((indexProgress / total) * 100));
  // Opens a new player from the kept progress alone, so what matches below must have gone through
  // the store.
  const { screen } = await learner.play({ ...lesson, ...progress, lessonProgress: questionArray });
  expect(screen.currentQuestion!.asked.id).toBe(id);
  expect(screen.gameStats).toMatchObject({ indexQuestion: 2, score, indexProgress });
});

test("a failure lowers the points of an answer, which counts once however often it is given", async () => {
  const learner = await openPlayer(server, "failing@example.com");
  // The rest is collected in game only to show further down that play returns nothing beyond these
  // three.
  const { screen, delegate, answer, ...game } = await learner.play(getLesson(learner));
  while (screen.currentQuestion!.asked.mode !== "MULTIABLE_CHOICE") await answer();
  const { score } = screen.gameStats;
  // The object itself is compared, not its id: an answer that stays must not build the question
  // anew, or the view would lose its state.
  const shown = screen.currentQuestion;
  delegate.answers.handleAnswerInCorrect(true);
  await learner.until(() => !screen.isCheckingAnswer);
  expect(screen.currentQuestion).toBe(shown);
  // The second call finds the question locked and returns, so the score rises once. It rises by
  // scores[1], the entry for one failure.
  delegate.answers.handleAnswerCorrect();
  delegate.answers.handleAnswerCorrect();
  expect(game).toEqual({});
  expect(screen.gameStats.score).toBe(score + config.multi.course.scores[1]!);
  // Hearts are counted only in a test, so a failure in a lesson leaves this at 0.
  expect(screen.gameStats.heart).toBe(0);
});

test("a lesson that was left with a wrong answer ends with the score of one that was not", async () => {
  // Plays the same lesson to its end, with one wrong answer on the way, either in one go or in two
  // players. The result holds only what both ways must share.
  const play = async (email: string, isLeft: boolean, version = {}) => {
    const learner = await openPlayer(server, email);
    const lesson = getLesson(learner, 1);
    let game = await learner.play(lesson);
    const { screen, answer, delegate } = game;
    // Goes on until there is a bonus, so that there is something to lose when the lesson is left.
    while (screen.gameStats.bonus === 0 || screen.currentQuestion!.asked.mode !== "MULTIABLE_CHOICE")
      await answer();
    delegate.answers.handleAnswerInCorrect(true);
    await learner.until(() => !screen.isCheckingAnswer);
    if (isLeft) {
      // The app ends here, without a farewell.
      await learner.until(() => getProgress(learner, lesson)?.openQuestion !== undefined);
      const { questionArray, ...progress } = getProgress(learner, lesson)!;
      // The version comes last and so replaces kept fields: with bonus undefined, the player has
      // to do without it. From here on game is the second player, while screen and answer still
      // belong to the first.
      game = await learner.play({ ...lesson, ...progress, lessonProgress: questionArray, ...version });
    }
    while (game.screen.phase === "playing") await game.answer();
    await learner.until(() => getProgress(learner, lesson)?.isFinish === true);
    return { points: learner.points, percent: getProgress(learner, lesson)!.percent };
  };
  // Shows that the wrong answer did lower the result; otherwise the comparisons below could pass
  // without it.
  const whole = await play("returning@example.com", false);
  expect(whole.percent).toBeLessThan(100);
  expect(await play("patient@example.com", true)).toEqual(whole);
  // An older version of the app has kept it.
  expect(await play("faithful@example.com", true, { bonus: undefined })).toEqual(whole);
});

/**
 * Opens the test of the first group that has a shortcut, and begins it. A course without such a
 * group fails here, as the index would be -1 and the group undefined.
 */
async function takeTest(email: string) {
  const learner = await openPlayer(server, email, 102);
  const { courseDetail, units } = learner.rootStore.courseStore;
  const indexGroup = courseDetail!.groups.findIndex(({ isShortcut }) => isShortcut);
  const group = courseDetail!.groups[indexGroup]!;
  const unitSet = new Map(units.map((unit) => [unit._id, unit]));
  const test = { isShortCut: true, indexGroup, group, unitSet, unitsOrder: group.unitsOrder ?? [] };
  const game = await learner.play(test);
  // A test waits on its start panel until begin is called; a lesson is in play without that.
  expect(game.screen.phase).toBe("start");
  game.delegate.begin();
  return { learner, ...game, indexGroup };
}

test("a test ends with its last heart, and is then as if it had not been taken", async () => {
  const { learner, screen, delegate } = await takeTest("unlucky@example.com");
  // The count is of hearts lost, so it goes up: 1, then 2. Each time the lock has to open first,
  // or the next wrong answer would be ignored.
  for (const heart of [1, 2]) {
    delegate.answers.handleAnswerInCorrect();
    await learner.until(() => !screen.isCheckingAnswer);
    expect(screen.gameStats.heart).toBe(heart);
  }
  delegate.answers.handleAnswerInCorrect();
  // No waiting here: the last heart stops the test within the call itself.
  expect(screen.phase).toBe("stopped");
  expect(learner.points).toEqual([]);
  expect(learner.rootStore.courseStore.finishedShortCut).toEqual([]);
});

test("the clock of a test stands still while there is an answer to look at", async () => {
  const { screen, delegate } = await takeTest("careful@example.com");
  // The clock counts as running when the last command for its bar is a scaling one.
  const isRunning = () =>
    screen.gameState.timerCommandList.commands.at(-1) instanceof ObservableScaleXCommand;
  // Held, released and held again give false, true and false. The middle step shows that the clock
  // really goes on, not just that it can stop.
  const seen = [true, false, true].map((isHeld) => {
    delegate.answers.holdClock(isHeld);
    return isRunning();
  });
  expect(seen).toEqual([false, true, false]);
});

test("what stands there right when the time of a test is up was there in time", async () => {
  const { learner, screen, answer } = await takeTest("slow@example.com");
  // Marks the running command as completed instead of letting the time pass, then waits until
  // another question object is in view.
  const runOut = async () => {
    const shown = screen.currentQuestion;
    const command = screen.gameState.timerCommandList.commands.at(-1) as ObservableScaleXCommand;
    runInAction(() => {
      command.state = "completed";
    });
    await learner.until(() => screen.currentQuestion !== shown);
  };
  const goTo = async (mode: string) => {
    while (screen.currentQuestion!.asked.mode !== mode) await answer();
  };
  await goTo("FILL_IN_THE_BLANK");
  const { indexQuestion } = screen.gameStats;
  // The two calls differ in their second argument. With false, running out costs a heart and the
  // index stays; with true, the index goes up by 1 and the heart count stays at 1.
  (screen.currentQuestion!.delegate as CourseFillDelegate).type("", false);
  await runOut();
  expect(screen.gameStats).toMatchObject({ heart: 1, indexQuestion });
  // Read from the screen again: the question was asked anew as a new object, and the earlier
  // delegate no longer belongs to it.
  (screen.currentQuestion!.delegate as CourseFillDelegate).type("", true);
  await runOut();
  expect(screen.gameStats).toMatchObject({ heart: 1, indexQuestion: indexQuestion + 1 });
  await goTo("WORD_CONSTRUCTOR");
  const { gameState, letters } = screen.currentQuestion!.delegate as CourseWordDelegate;
  // For each slot the first word is chosen that is not placed yet and fits there. The search has
  // to run again for each slot, because every choice fills slots and so rules out words.
  for (const slot of gameState.letters.keys())
    letters.onSelectChoice(
      gameState.words.findIndex((_, key) => !gameState.slots.includes(key) && gameState.fits(key, slot)),
    );
  await runOut();
  // Still the 1 from the first run: the letters were complete, though nobody had confirmed them.
  expect(screen.gameStats.heart).toBe(1);
});

test("a question whose answers can't be seen is left out, once", async () => {
  const learner = await openPlayer(server, "offline@example.com");
  const { screen, answer } = await learner.play(getLesson(learner));
  while (screen.currentQuestion!.asked.mode !== "MULTIABLE_CHOICE") await answer();
  const { currentQuestion, questions, gameStats } = screen;
  const { indexQuestion } = gameStats;
  const { takeMissing, choices } = currentQuestion!.delegate as CourseMultiDelegate;
  // One missing choice is not enough while the others can still be read, so the same question
  // stays in view.
  takeMissing(0);
  expect(screen.currentQuestion).toBe(currentQuestion);
  // Empties the text of each choice, so that no answer can be told from another without its
  // picture.
  for (const choice of choices) Object.assign(choice, { text: "" });
  takeMissing(0);
  // A second report, from another choice, must not take out the question that has moved up.
  takeMissing(1);
  expect(screen.questions).toEqual(questions.filter((question) => question !== currentQuestion!.asked));
  // The index stays because the list got shorter: what stood at position 4 is now at 3, where the
  // removed question was.
  expect(gameStats.indexQuestion).toBe(indexQuestion);
});

test("a passed test is kept for its group, and its answers bring no bonus", async () => {
  const { learner, screen, answer, indexGroup } = await takeTest("lucky@example.com");
  while (screen.phase === "playing") await answer();
  expect(screen.phase).toBe("passed");
  expect(screen.gameStats.bonus).toBe(0);
  expect(screen.courseGameResult.grade).toBe("A");
  const { courseStore } = learner.rootStore;
  // The phase changes before the store does, so the record has to be waited for.
  await learner.until(() => courseStore.finishedShortCut.length > 0);
  expect(courseStore.finishedShortCut).toEqual([{ indexGroup, isFinalExam: false }]);
});

test("a page that a lesson only names is fetched, and can then be read without the server", async () => {
  const learner = await openPlayer(server, "reader@example.com", 103);
  const lessons = learner.rootStore.courseStore.units.flatMap(({ lessonList }) => lessonList);
  // Opens the lessons one after another and collects the content pages as the player holds them,
  // in the order of the course.
  const readPages = async () => {
    const pages: unknown[] = [];
    for (const { id, path } of lessons) {
      const { screen } = await learner.play({ idLesson: id, path });
      pages.push(...screen.questions.filter(({ mode }) => mode === "CONTENT_PAGE").map(({ model }) => model));
    }
    return pages;
  };
  const pages = await readPages();
  // Without this, two empty lists would be equal below and the test would pass with no page read.
  expect(pages).toContainEqual(expect.stringContaining("Soft words"));
  // From here each request is rejected, so the second reading can only succeed with what the first
  // one left behind.
  const offline = jest.spyOn(httpClient, "request").mockRejectedValue(new Error("No connection"));
  expect(await readPages()).toEqual(pages);
  // Gives the real request back to the tests that follow.
  offline.mockRestore();
});

test("a video marks the words of the whole unit, where the course keeps them in one place", async () => {
  const learner = await openPlayer(server, "watcher@example.com", 102);
  const unit = learner.rootStore.courseStore.units.find(({ practiceVideo }) => practiceVideo)!;
  const { id, path } = unit.lessonList[0]!;
  const { screen, delegate } = await learner.play({ idLesson: id, unitId: unit._id, path });
  // The id doesn't matter, as only the parameters of the opened screen are looked at.
  delegate.answers.navigateToVideoDetailScreen({ videoId: "any" });
  const { listPhrase } = learner.opened[0]![1] as VideoDetailParams;
  // Hidden and repeated words are dropped on the way, so the list can't be longer than the
  // contexts it is made from. More phrases than the lesson has contexts must therefore come from
  // outside the lesson.
  expect(listPhrase!.length).toBeGreaterThan(screen.contexts.length);
});
