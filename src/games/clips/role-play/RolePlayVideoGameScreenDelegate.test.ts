/*
 * Plays whole role plays against a local test server, with only the uploads, the recognition's
 * abilities and the pronunciations replaced. `openApp` prepares the app and returns helpers,
 * `play` opens one game, and its `record` speaks one turn and goes on. The first test follows
 * playback of the learner's voice and the progress kept after leaving. The second follows saving:
 * a failed try, a successful one, and a later change of a single turn.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { until } from "@/core/testing/until";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import { speechRecognition } from "@/platform/speech-recognition/index.node";
import { openVideoApp } from "@/video/testing/openVideoApp";
import { startTestServer, type TestServer } from "../../../../local-server/testing/startTestServer";
import { getClipEntries } from "../frame/getClipEntries";
import { openClipGame } from "../testing/openClipGame";
import { ObservableRolePlayVideoGameScreen } from "./ObservableRolePlayVideoGameScreen";
import { RolePlayVideoGameScreenDelegate } from "./RolePlayVideoGameScreenDelegate";

jest.mock("@/exercises/speaking/getPronuns", () => ({ getPronuns: async () => ({}) }));

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
// The spies sit on objects shared by both tests, such as `sound` and `speechRecognition`, so they
// are taken off after each.
afterEach(() => jest.restoreAllMocks());

/**
 * `stop` starts the deletion without waiting for it, so the tests poll this instead of checking
 * once.
 */
const isCleanedUp = async () => !(await files.exists("cache/rolePlay"));

/** On a device that can either record or understand, with a store for uploads that can be made to fail. */
async function openApp() {
  const app = await openVideoApp(server);
  jest.spyOn(speechRecognition, "canRecordMeanwhile").mockReturnValue(false);
  const uploads = { names: [] as string[], isDown: false };
  // Bound before the spy is set, because the replacement passes other requests on through it and
  // would otherwise call itself.
  const request = app.bus.request.bind(app.bus) as (type: ActionType, ...rest: unknown[]) => Promise<unknown>;
  jest.spyOn(app.bus, "request").mockImplementation((async (
    type: ActionType,
    payload: unknown,
    options: unknown,
  ) => {
    if (type !== ActionType.AUDIO__UPLOAD) return request(type, payload, options);
    // Thrown before the names are noted, so a failed try leaves no trace in `uploads.names`, and
    // its indexes count successful uploads alone.
    if (uploads.isDown) throw new Error("The store is down.");
    const names = (payload as { audioArr: { filename: string }[] }).audioArr.map(({ filename }) => filename);
    uploads.names.push(...names);
    return { urlArr: names.map((name) => `https://media/${name}`) };
  }) as typeof app.bus.request);

  const play = async (isModify = false) => {
    const game = await openClipGame(
      app,
      ProgressGameType.ROLE_PLAY,
      ObservableRolePlayVideoGameScreen,
      RolePlayVideoGameScreenDelegate,
      { isModify },
    );
    // Speaks one turn: the stop waits until the engine is really recording, and `nextQuestion`
    // then moves the take into the model.
    const record = async () => {
      const { engine } = game.screen.speakingQuestion!;
      // Not awaited here, since the engine has to be stopped while this start is still under way.
      const end = engine.start();
      await when(() => engine.status === STATUS.recording);
      engine.stop();
      await end;
      game.delegate.nextQuestion();
    };
    return { ...game, record };
  };
  const getBook = async () => (await app.bus.request(ActionType.AUDIO__BOOK_ALL_FETCH, null)).categoryList[0];
  const getEntry = () => getClipEntries(app.rootStore.setStore, { videoId: "v" })?.rolePlay;
  return { uploads, play, getBook, getEntry };
}

test("the learner's voice takes the speaker's place wherever it was recorded, and goes on after a pause", async () => {
  const { play, getEntry } = await openApp();
  const { screen, delegate, dialogs, record } = await play();
  expect(screen.questions.map(({ word }) => word)).toEqual(["I have it", "We are late Good night Sam"]);
  delegate.skip();
  await record();
  expect([screen.finishRolePlay, screen.point]).toEqual([true, 40]);
  // Gives the second turn a recording of known length, from which the expected rate and positions
  // below follow.
  screen.pathAudioArr.set(1, { ...screen.pathAudioArr.get(1)!, currentTime: 3 });

  const voice = jest.spyOn(sound, "play");
  const { player } = screen.observableVideoDetailScreen;
  player.onPlayingChange(true);
  const heard = [0, 0.5, 2, 2.1, 3].map((seconds) => {
    player.onTime(seconds);
    return screen.currentIndexAudioPath;
  });
  // Turn 0 was skipped and has no voice, hence -1 up to its end. At exactly 2 seconds turn 1 has
  // not taken over yet; at 2.1 it has.
  expect(heard).toEqual([-1, -1, -1, 1, 1]);
  await until(() => voice.mock.calls.length === 1);
  player.onPlayingChange(false);
  player.onPlayingChange(true);
  await until(() => voice.mock.calls.length === 2);
  // The turn starts at 2 seconds. After the pause at 3 the clip is one second into it, which at
  // rate 1.5 is 1.5 seconds into the recording.
  expect(voice.mock.calls.map(([, options]) => [options?.rate, options?.from])).toEqual([
    [1.5, 0],
    [1.5, 1.5],
  ]);

  delegate.backToMain();
  expect(screen.observableCongratScreen.show).toBe(false);
  // Refusing to save still finishes the game, so the progress entry appears: turn 1 is done, turn
  // 0 was skipped, and the whole is not finished.
  dialogs.at(-1)?.onRefuse?.();
  await until(getEntry);
  expect(getEntry()).toMatchObject({ strArr: [1], isFinish: false });
  // The skipped turn left no file, and the recorded one stays until `stop`.
  expect(await files.list("cache/rolePlay")).toHaveLength(1);
  delegate.stop();
  await until(isCleanedUp);
});

test("a role play whose save fails stays for another try; a saved one can be recorded again turn by turn", async () => {
  const { uploads, play, getBook } = await openApp();
  const first = await play();
  await first.record();
  await first.record();
  uploads.isDown = true;
  first.delegate.leavePreview();
  first.dialogs.at(-1)?.onConfirm();
  await when(() => first.screen.saving === "failed");
  // The confirmed save was to end the game, but a failure keeps the learner in the preview, and
  // the library gets no book.
  expect([first.screen.observableCongratScreen.show, await getBook()]).toEqual([false, undefined]);
  uploads.isDown = false;
  // Saved without a callback, so the game stays open. `leavePreview` then finds the recordings
  // stored and ends it without a second dialog.
  await first.delegate.pressSaveAudio();
  first.delegate.leavePreview();
  expect([first.screen.observableCongratScreen.show, first.dialogs.length]).toEqual([true, 1]);
  // Describes a saved turn by the position of its upload and the start of its cue.
  const at = (upload: number, cueStart: number) => ({
    path: `https://media/${uploads.names[upload]}`,
    cueStart,
  });
  expect(await getBook()).toMatchObject({ videoId: "v", pathAudioArr: [at(0, 0), at(1, 2000)] });
  first.delegate.stop();
  await until(isCleanedUp);

  // Opened for a change, the game loads the saved book and begins in the preview, so a turn can be
  // chosen at once.
  const second = await play(true);
  second.delegate.goToAudio(1);
  second.delegate.recordAgain();
  await second.record();
  second.delegate.leavePreview();
  second.dialogs.at(-1)?.onConfirm();
  await when(() => second.screen.observableCongratScreen.show);
  // The untouched turn keeps its first address, and the turn recorded again points to the third
  // upload.
  expect(await getBook()).toMatchObject({ pathAudioArr: [at(0, 0), at(2, 2000)] });
  // Two uploads from the first save and one from the second make three different names. Changing a
  // saved role play brings no points.
  expect([new Set(uploads.names).size, second.screen.point]).toEqual([3, 0]);
  second.delegate.stop();
});
