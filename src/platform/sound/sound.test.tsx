/*
 * Plays sounds through the phone's module on simulated audio hardware: stopping in the middle or
 * during a seek, failing to load, and recordings whose names do not tell their format. After each
 * test no player may live on.
 */
import { files } from "../files";
import { encodeWav } from "../recorder/encodeWav";
import { phoneAudio, SAMPLES } from "../testing/nativeAudio";
import { until } from "../testing/until";
import { sound } from "./index";

const WORD = "https://sounds.test/word.mp3";

afterEach(() => expect([...phoneAudio.living]).toEqual([]));

test("a sound is heard with the ringer off, and falls silent when it is stopped", async () => {
  const stopper = new AbortController();
  const onStart = jest.fn();
  const played = sound.play(WORD, { signal: stopper.signal, onStart });
  await until(() => onStart.mock.calls.length > 0);
  expect(phoneAudio.mode.playsInSilentMode).toBe(true);
  expect(phoneAudio.playing).toHaveLength(1);
  stopper.abort();
  await played;
  expect(phoneAudio.playing).toEqual([]);
});

test("a sound that is stopped while it seeks never begins", async () => {
  const stopper = new AbortController();
  const onStart = jest.fn();
  const played = sound.play(WORD, { from: 2, signal: stopper.signal, onStart });
  await until(
    () => phoneAudio.living.size > 0,
    () => Promise.resolve(),
  );
  stopper.abort();
  await played;
  // Gives the seek time to finish, so that a sound that begins too late would be noticed.
  await new Promise(setImmediate);
  expect(onStart).not.toHaveBeenCalled();
});

// From 0 it plays without a wait, from 2 it seeks first; the error has to reach the caller both
// ways.
test.each([0, 2])("a sound that can't be loaded fails, from second %d on", async (from) => {
  await expect(sound.play("https://sounds.test/broken.mp3", { from })).rejects.toThrow("Cannot Open");
});

// All three hold WAV, under no ending, a wrong one and the right one. On iOS the first two are
// played from a copy in the cache, which has to be gone afterwards.
test.each(["documents/chats/voice/7", "documents/sounds/saved-chat.mp3", "documents/word.wav"])(
  "the recording %s is heard, and leaves no copy",
  async (path) => {
    await files.write(path, encodeWav([SAMPLES], 16_000));
    // Ends the sound as soon as it starts, so that `play` can resolve.
    const onStart = jest.fn(() => phoneAudio.playing[0]?.finish());
    await sound.play(await files.getUri(path), { onStart });
    expect(onStart).toHaveBeenCalled();
    expect(await files.list("cache/")).toEqual([]);
    expect(await files.exists(path)).toBe(true);
  },
);
