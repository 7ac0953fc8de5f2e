/*
 * Plays the spoken and chat questions of a course against a local test server, with speech
 * recognition fed from prepared texts. The helper findQuestion opens a player and answers its way
 * to a question of the wanted kind; the tests then drive that question's delegate without drawing
 * a view. Time is faked, so pauses and waiting periods pass without delay, and until waits for a
 * state instead of a duration. The server is shared by all tests, and each one signs in as a
 * learner of its own to keep its progress apart.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { speechRecognition } from "@/platform/speech-recognition/index.node";
import { startTestServer, type TestServer } from "../../../../local-server/testing/startTestServer";
import type { CourseChatBotDelegate } from "../chatbot/CourseChatBotDelegate";
import { openPlayer } from "../testing/openPlayer";
import type { CourseSpeakDelegate } from "./CourseSpeakDelegate";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";

let server: TestServer;
// Failures are part of what is tested here, so the reporter is silenced.
beforeAll(async () => {
  setFailureReporter(() => {});
  server = await startTestServer();
});
afterAll(() => server.close());
// These three stay real because promises and the traffic with the server depend on them; faked,
// they would leave the tests hanging.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

/** Plays the lessons of the course up to a question of the kind. `isFollowed`: by one that is not spoken. */
async function findQuestion(email: string, mode: string, isFollowed = false) {
  const learner = await openPlayer(server, email, 103);
  // Each lesson is opened to look at its questions, and the first that fits is played on. The
  // result joins learner and game, so a test can both play on and open the lesson again.
  for (const unit of learner.rootStore.courseStore.units)
    for (const { id, path, name } of unit.lessonList) {
      const lesson = { idLesson: id, unitId: unit._id, path, lessonName: name };
      const game = await learner.play(lesson);
      const modes = game.screen.questions.map((question) => question.mode as string);
      // With isFollowed, a lesson whose last question is spoken is passed over, since nothing
      // would be left to ask after skipping.
      if (!modes.includes(mode) || (isFollowed && modes.at(-1)?.startsWith("SPEAK"))) continue;
      while (game.screen.currentQuestion?.asked.mode !== mode) await game.answer();
      return { ...learner, ...game, lesson, question: game.screen.currentQuestion };
    }
  throw new Error(`The course has no question of the kind ${mode}.`);
}

test("a sentence earns points by how well it was said, whatever went wrong before", async () => {
  const { question, screen, until } = await findQuestion("speaker@example.com", "SPEAK");
  const { gameStats } = screen;
  const { score, indexQuestion } = gameStats;
  // Goes through the same steps as the learner: press, wait for the result, submit. The delegate
  // is looked up anew on each call, because the current question changes between calls.
  const say = async (getText: (text: string) => string) => {
    const { speakGameDelegate, question, submit } = screen.currentQuestion!.delegate as CourseSpeakDelegate;
    speechRecognition.next = getText(question.vocabularyTerm);
    speakGameDelegate.engine.press();
    await until(() => speakGameDelegate.result !== undefined);
    submit();
  };
  // A wrong sentence moves the player to another question, yet neither the score nor the index may
  // change.
  await say(() => "xyz");
  await until(() => screen.currentQuestion !== question);
  expect(gameStats).toMatchObject({ score, indexQuestion });
  await say((text) => text);
  // A perfect repetition earns the first score raised by the bonus, rounded. With a score of 10
  // and a bonus of 0.25, that would be 10 * 1.25 = 12.5, rounded to 13.
  const { scores, bonus } = config.speak.course;
  expect(gameStats).toMatchObject({
    score: score + Math.round(scores[0]! * (1 + bonus)),
    indexQuestion: indexQuestion + 1,
  });
});

test("whoever can't speak now is not asked to for a while, in other lessons either", async () => {
  const { delegate, screen, play, lesson, rootStore, until } = await findQuestion(
    "quiet@example.com",
    "SPEAK",
  );
  delegate.answers.setSkipSpeak();
  // The prefix covers both kinds of spoken question, SPEAK and SPEAK_FREE_STYLE.
  const isSpoken = ({ mode }: { mode: string }) => mode.startsWith("SPEAK");
  // Only the questions from the current index on are checked, as earlier ones have already been
  // asked.
  expect(screen.questions.slice(screen.gameStats.indexQuestion).some(isSpoken)).toBe(false);
  // The time of the skip must be stored before the lesson is opened again, since the new play can
  // only learn of it from there.
  await until(() => rootStore.globalVarStore.dataStorage.skipSpeakTime !== undefined);
  expect((await play(lesson)).screen.questions.some(isSpoken)).toBe(false);
  // Sixteen minutes later by the faked clock, the same lesson asks its spoken questions again.
  jest.setSystemTime(Date.now() + 16 * 60_000);
  expect((await play(lesson)).screen.questions.some(isSpoken)).toBe(true);
});

test("a lesson without its spoken questions asks all others, and its score is that of the whole play", async () => {
  const learner = await findQuestion("shy@example.com", "SPEAK", true);
  const { lesson, until, rootStore } = learner;
  const getProgress = () =>
    rootStore.courseStore.courseProgress.get(String(lesson.unitId))!.lessonProgress[lesson.idLesson]!;
  // Reopens the lesson from its saved progress, read afresh each time. The saved questionArray is
  // handed over under the name lessonProgress.
  const comeBack = () => {
    const { questionArray, ...progress } = getProgress();
    return learner.play({ ...lesson, ...progress, lessonProgress: questionArray });
  };
  const getIds = ({ screen }: typeof game) => screen.questions.map(({ id }) => id);
  let game: Pick<typeof learner, "screen" | "answer" | "delegate"> = learner;
  // One more question is answered before skipping, so the saved index has some progress to keep.
  await game.answer();
  game.delegate.answers.setSkipSpeak();
  const ids = getIds(game);
  const { indexQuestion } = game.screen.gameStats;
  // Done twice because the second return starts from progress that was saved by an already resumed
  // play. Questions and position must survive both.
  for (let times = 0; times < 2; times++) {
    game.delegate.quit();
    // Quitting saves in the background, so the test waits for the index to arrive before it reads
    // the progress again.
    await until(() => getProgress().currentIndex === indexQuestion);
    game = await comeBack();
    expect([getIds(game), game.screen.gameStats.indexQuestion]).toEqual([ids, indexQuestion]);
  }
  while (game.screen.phase === "playing") await game.answer();
  await until(() => getProgress().isFinish);
  // The skipped questions must not count as missing, or a fully played lesson would stay below
  // 100.
  expect(getProgress().percent).toBe(100);
});

test("a chat stays at its turn until the right reply, and ends after the last one", async () => {
  const { question, screen, until } = await findQuestion("chatter@example.com", "CHATBOT");
  const chat = question!.delegate as CourseChatBotDelegate;
  const { indexQuestion } = screen.gameStats;
  const turns = (question!.asked.model as unknown[]).length;
  chat.startQuestionBot(1000);
  expect(chat.isChecking).toBe(true);
  // Picks the first choice that is right or wrong as asked, and answers by its position.
  const reply = (isRight: boolean) =>
    chat.replies!.handleMultiSelectAnswer(
      chat.replies!.choices.findIndex(({ isCorrect }) => isCorrect === isRight),
    );
  // The chat is still checking at this point, so this early right reply must have no effect on the
  // turns counted below.
  reply(true);
  for (let turn = 0; turn < turns; turn++) {
    await until(() => !chat.isChecking);
    // A wrong reply leaves the index where it is. The right one is then given twice in a row, and
    // the second must not skip a turn or add a message.
    reply(false);
    expect(chat.currentIndex).toBe(turn);
    reply(true);
    reply(true);
    await until(() => chat.currentIndex > turn || chat.isComplete);
  }
  // Bot and learner alternate, beginning with the bot. Two turns give false, true, false, true, so
  // neither the wrong nor the doubled replies may appear.
  expect(chat.conversation.messages.map(({ isOwn }) => isOwn)).toEqual(
    Array.from({ length: 2 * turns }, (_, index) => index % 2 === 1),
  );
  chat.finish();
  expect(screen.gameStats.indexQuestion).toBe(indexQuestion + 1);
});

test("a talk is kept with the last try of each answer, and stays open when it can't be saved", async () => {
  const { question, screen, until, request } = await findQuestion("talker@example.com", "SPEAK_FREE_STYLE");
  const talk = question!.delegate as SpeakFreeStyleDelegate;
  talk.startQuestionBot(1000);
  // The real function is kept before the spy replaces it, so that the mock can call it without
  // calling itself.
  const listen = speechRecognition.listen;
  jest.spyOn(speechRecognition, "listen").mockImplementation((language, options) => {
    const { heard, stop } = listen(language, options);
    return {
      stop,
      heard: heard.then(async (speech) => {
        // The spoken text is written as the content of the recording, before the speech is passed
        // on. The file is there when the engine gets its result, and its content later tells which
        // try was kept.
        await files.write(options!.recordTo!, speech.text);
        return speech;
      }),
    };
  });
  const say = async (text: string) => {
    speechRecognition.next = text;
    talk.engine!.press();
    await until(() => talk.isAnswered);
  };
  // The learner speaks only after the bot's line has been posted, as isAnswered looks at the last
  // message.
  await until(() => !talk.conversation.isTyping);
  await say("First try");
  // Retracting makes the turn unanswered again, so the next call of say waits for the new answer
  // and isn't satisfied by the old one.
  talk.tryAgain();
  expect(talk.isAnswered).toBe(false);
  await say("Second try");
  talk.next();
  await until(() => !talk.conversation.isTyping);
  await say("The end");
  expect(talk.conversation.messages.filter(({ isOwn }) => isOwn).map(({ text }) => text)).toEqual([
    "Second try",
    "The end",
  ]);

  const { saveTalkDelegate } = talk;
  // Moving the second recording away makes the save fail. The call still resolves, because the
  // delegate catches the failure, and the talk must remain the current question.
  await files.move("cache/speech/talk-1", "cache/speech/away");
  await saveTalkDelegate.pressSaveAudio("Mine");
  expect(screen.currentQuestion).toBe(question);
  // With the file back in place the same call succeeds, which shows that the failed attempt lost
  // nothing. Success also ends the talk.
  await files.move("cache/speech/away", "cache/speech/talk-1");
  await saveTalkDelegate.pressSaveAudio("Mine");
  expect(screen.currentQuestion).not.toBe(question);

  const { categoryList } = (await request(createAction(ActionType.AUDIO__BOOK_ALL_FETCH))).payload;
  // The id begins with ql_ because createTalk puts that prefix on question ids that lack it.
  expect(categoryList).toMatchObject([{ id: expect.stringMatching(/^ql_/), categoryName: "Mine" }]);
  expect(categoryList[0]!.pathAudioArr![0]).toMatchObject({
    isExtendTime: false,
    extendTime: 0,
    currentTime: 0,
  });
  // The recordings are fetched from the server by their saved paths. Their contents show that the
  // second try replaced the first and that the turns kept their order.
  const heard = categoryList[0]!.pathAudioArr!.map(({ path }) => server.call(`GET ${path}`));
  expect((await Promise.all(heard)).map(({ body }) => body)).toEqual(["Second try", "The end"]);
});
