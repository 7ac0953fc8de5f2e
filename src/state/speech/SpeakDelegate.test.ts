import * as files from "@/platform/files/index.node";
import { sound } from "@/platform/sound/index.node";
import { speech } from "@/platform/speech/index.node";
import type { ObservableSet } from "../set/ObservableSet";
import { SpeakDelegate } from "./SpeakDelegate";

const createDelegate = ({
  isConnected = true,
  currentSet,
}: {
  isConnected?: boolean;
  currentSet?: ObservableSet;
} = {}) => new SpeakDelegate({ networkStore: { isConnected }, setStore: { currentSet } });
/**
 * A failure resolves too, with its error code in place of the audio, so a test can compare it
 * directly.
 */
const synthesize = (delegate: SpeakDelegate, text: string, languageCode: string) =>
  new Promise<string | undefined>((resolve) =>
    delegate.synthesize(text, languageCode, {
      onSynthesizeSucceeded: resolve,
      onSynthesizeFailed: ({ errorCode }) => resolve(errorCode),
    }),
  );
const speak = (delegate: SpeakDelegate, audio: string) =>
  new Promise<void>((resolve) => delegate.speak(audio, { onSpeakSucceeded: resolve }));

test("the device speaks what it can, and the service lends its voice for the rest", async () => {
  // Writes a real entry at the path, so that a later look for the same audio finds it.
  const download = jest
    .spyOn(files.files, "download")
    .mockImplementation((_, path) => files.files.write(path, "x"));
  const delegate = createDelegate();
  await speak(delegate, (await synthesize(delegate, "Hello: you", "en-US")) ?? "");
  expect(speech.said).toEqual(["Hello: you"]);
  expect(download).not.toHaveBeenCalled();

  // The second round plays the file that the first one fetched: one download, two sounds.
  for (const _ of [1, 2]) await speak(delegate, (await synthesize(delegate, "水", "ja")) ?? "");
  expect(download).toHaveBeenCalledTimes(1);
  expect(download.mock.calls[0]?.[0]).toContain("/translate_tts?");
  expect(sound.played).toHaveLength(2);
  // Another word than before, since one already fetched could be played without a network.
  expect(await synthesize(createDelegate({ isConnected: false }), "犬", "ja")).toBe("GENERAL__NETWORK_ERROR");
});

test("a new sound takes the place of the one before, whichever screen plays it", async () => {
  const stopped: string[] = [];
  // Playing never ends by itself here; only an abort resolves it.
  jest.spyOn(sound, "play").mockImplementation(
    (source, { signal } = {}) =>
      new Promise<void>((resolve) =>
        signal?.addEventListener("abort", () => {
          stopped.push(String(source));
          resolve();
        }),
      ),
  );
  // Not awaited yet, as it would wait forever without the second sound. Separate delegates show
  // that the running sound is shared between them.
  const first = speak(createDelegate(), "file:///a.mp3");
  createDelegate().speak("file:///b.mp3", {});
  await first;
  expect(stopped).toEqual(["file:///a.mp3"]);
});

test("words and sentences are read in the voices that the learner has chosen for them", async () => {
  const voices = { voiceReader: "en.Ann", voiceMedium: "en.Ben" } as ObservableSet;
  const delegate = createDelegate({ currentSet: voices });
  // The list is shared with the tests above, which have spoken already.
  speech.usedVoices.length = 0;
  for (const text of ["tea", "A cup of tea, please"])
    await speak(delegate, (await synthesize(delegate, text, "en")) ?? "");
  // "tea" counts as a word, and without a `voiceHigh` it gets the reading voice. Five words are
  // more than three, so the other text is a sentence and gets `voiceMedium`.
  expect(speech.usedVoices).toEqual(["en.Ann", "en.Ben"]);
});
