/*
 * Checks which voice and rate reach the native speech, and how `speak` settles when texts compete
 * or a voice stays silent. The fake voice speaks until `finish` or a stop ends it, so each case
 * decides how long a text lasts.
 */
import { phoneAudio, playShortSound } from "../testing/nativeAudio";
import { nativeSpeech } from "../testing/nativeSpeech";
import { until } from "../testing/until";
import { speech } from "./index";
import type { SpeechOptions } from "./types";

async function say(languageCode: string, options?: SpeechOptions) {
  // Finishing on start lets `speak` resolve without a wait.
  await speech.speak("Hello", languageCode, { ...options, onStart: () => nativeSpeech.finish() });
  return nativeSpeech.said.at(-1);
}

afterEach(() => {
  jest.useRealTimers();
  expect([...phoneAudio.living]).toEqual([]);
});

// A country without a voice, as in "en-NZ", leaves the choice to the device. A chosen voice of
// another language isn't among those found, so the country decides.
test.each([
  ["en", undefined, "en-US-language"],
  ["en-GB", undefined, "en-GB-language"],
  ["zh-CN", undefined, "zh-CN-language"],
  ["zh_TW", undefined, "zh-TW-language"],
  ["en-NZ", undefined, "en-US-language"],
  ["en-GB", "en-US-language", "en-US-language"],
  ["en-GB", "zh-CN-language", "en-GB-language"],
])("with the ringer off, %s with the chosen voice %s is said by %s", async (languageCode, voice, heard) => {
  expect((await say(languageCode, { voice }))?.voice).toBe(heard);
});

test("a word is not slow because the text before it was", async () => {
  expect((await say("en", { rate: 0.5 }))?.rate).toBe(0.5);
  expect((await say("en"))?.rate).toBe(1);
});

test("of texts that come at once only the last is said, and another sound's end doesn't cut it off", async () => {
  // Both calls raise `turn` before either is prepared, so the first finds its turn gone and
  // resolves unsaid.
  const spoken = [speech.speak("one", "en-GB"), speech.speak("two", "en")];
  await spoken[0];
  await until(() => !nativeSpeech.isSilent);
  playShortSound();
  expect(phoneAudio.wasSwitchedOff).toBe(false);
  await speech.stop();
  await spoken[1];
  expect(nativeSpeech.said.map(({ text }) => text)).toEqual(["two"]);
});

test("a voice that never starts fails, and one that has started may take its time", async () => {
  jest.useFakeTimers();
  nativeSpeech.isStuck = true;
  // Expected before time moves on, so that the rejection is already handled when it comes.
  const silent = expect(speech.speak("Hello", "en")).rejects.toThrow("did not start");
  await jest.advanceTimersByTimeAsync(10_000);
  await silent;
  expect(nativeSpeech.isSilent).toBe(true);

  nativeSpeech.isStuck = false;
  const slow = speech.speak("A long sentence", "en");
  // Far beyond the limit of 6000 for starting, which `onStart` has cleared.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(nativeSpeech.isSilent).toBe(false);
  nativeSpeech.finish();
  await expect(slow).resolves.toBeUndefined();
});
