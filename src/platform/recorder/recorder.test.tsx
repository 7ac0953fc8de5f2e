/*
 * Runs the phone's recorder against simulated audio hardware, with and without a wish for WAV.
 * What must hold after every test, that no native object lives on, recording mode is off and the
 * cache is empty, is checked in `afterEach`, so cancelled and failed recordings are held to it as
 * well.
 */
import { files } from "../files";
import { phoneAudio } from "../testing/nativeAudio";
import { until } from "../testing/until";
import { recorder } from "./index";

const PATH = "documents/take";

afterEach(async () => {
  expect([...phoneAudio.living]).toEqual([]);
  expect(phoneAudio.mode.allowsRecording).toBe(false);
  // The library's own copy of the voice.
  expect(await files.list("cache/")).toEqual([]);
  await files.delete(PATH);
});

describe.each([false, true])("asked for WAV: %s", (isWav) => {
  test("a recording tells how loud it is, and ends in the file that was asked for", async () => {
    const onProgress = jest.fn();
    const recording = await recorder.start(PATH, { isWav, onProgress });
    await until(() => onProgress.mock.calls.length > 0);
    await recording.stop();
    expect(onProgress.mock.calls[0][0].loudness).toBeGreaterThan(0);
    // Without the wish, the platform's own format decides: "RIFF" begins a WAV, "ftyp" marks an
    // MP4 container.
    expect(await files.readText(PATH)).toMatch(isWav ? /^RIFF/ : /^RIFF|ftyp/);
  });

  test("a cancelled one leaves no file", async () => {
    await (await recorder.start(PATH, { isWav })).cancel();
    expect(await files.exists(PATH)).toBe(false);
  });

  test("a microphone that can't be opened is a failure", async () => {
    phoneAudio.hasMicrophone = false;
    await expect(recorder.start(PATH, { isWav })).rejects.toThrow();
  });
});
