/*
 * Turns the recogniser's events into one promise per listening. `listen` interrupts the listening
 * before it, waits for that one's end or for a second at most, and then lets `run` subscribe,
 * start the recogniser and gather text until the `end` event. `interrupt` and `last` are shared by
 * the calls and put them in line. A newer call and the caller's own signal both end a listening
 * through the same `abort`.
 */
import { ExpoSpeechRecognitionModule as recogniser } from "expo-speech-recognition";
import { files } from "../files";
import { playThroughSpeaker } from "../playThroughSpeaker";
import { isSilence, type RecognitionFailure, toFailure } from "./RecognitionFailure";
import { SpeechCollector } from "./SpeechCollector";
import type { HeardSpeech, ListeningOptions, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech, Listening } from "./types";

/** The loudest that the recogniser reports; what is below zero can't be heard. */
const LOUDEST = 10;
/** How long a new one waits for the end of the one before. */
const PATIENCE = 1000;

/** Made for speech that flows, recognisers miss single words. */
const forWords = {
  iosTaskHint: "confirmation",
  androidIntentOptions: { EXTRA_LANGUAGE_MODEL: "web_search" },
} as const;

let interrupt: (() => void) | undefined;
let last: Promise<unknown> = Promise.resolve();

/** Resolves at the recogniser's last event. */
function run(languageCode: string, options: ListeningOptions): Promise<HeardSpeech> {
  const { isContinuous = false, recordTo, onText, onLoudness } = options;
  const speech = new SpeechCollector(onText);
  let failure: RecognitionFailure | undefined;
  let recording: string | null = null;
  return new Promise((resolve, reject) => {
    const finish = async () => {
      // The listeners go first, as the next listening gets its events from the same recogniser.
      // The speaker is set before the promise settles, also after a failure.
      for (const listener of listeners) listener.remove();
      await playThroughSpeaker();
      if (failure) throw failure;
      // `recording` stays null when no audio was kept; then no file is written, and the text is
      // given all the same.
      if (recordTo && recording) await files.write(recordTo, await files.readBytes(recording));
      return speech.heard;
    };
    const listeners = [
      recogniser.addListener("result", ({ results, isFinal }) =>
        speech.take(
          results.map(({ transcript }) => transcript),
          isFinal,
        ),
      ),
      recogniser.addListener("volumechange", ({ value }) =>
        onLoudness?.(Math.min(1, Math.max(0, value / LOUDEST))),
      ),
      recogniser.addListener("audioend", ({ uri }) => {
        recording = uri;
      }),
      recogniser.addListener("error", ({ error, message }) => {
        // The first failure counts, and later ones don't replace it. Silence is no failure: the
        // promise then resolves with what was heard.
        if (!isSilence(error)) failure ??= toFailure(error, message);
      }),
      recogniser.addListener("end", () => finish().then(resolve, reject)),
    ];
    // Started once the listeners are in place, so that no event is missed.
    recogniser.start({
      lang: languageCode,
      interimResults: true,
      maxAlternatives: 3,
      continuous: isContinuous,
      ...(isContinuous ? undefined : forWords),
      volumeChangeEventOptions: { enabled: true, intervalMillis: 100 },
      recordingOptions:
        recordTo && recogniser.supportsRecording()
          ? { persist: true, outputFileName: "speech.wav" }
          : undefined,
    });
  });
}

export const speechRecognition = {
  isAvailable: () => recogniser.isRecognitionAvailable(),
  canRecordMeanwhile: () => recogniser.supportsRecording(),
  requestPermission: async () => (await recogniser.requestPermissionsAsync()).granted,
  listen(languageCode, options = {}) {
    interrupt?.();
    const { signal } = options;
    // All share the recogniser's events: the end of the one before must not pass for the end of this one.
    const before = Promise.race([last, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    let isOver = false;
    const abort = () => {
      isOver = true;
      recogniser.abort();
    };
    const heard = before.then(async () => {
      // Asked after the wait, since a call can be aborted while it stands in line. The signal is
      // asked too, because one that was aborted before `listen` fires no event any more.
      if (isOver || signal?.aborted) throw toFailure("aborted");
      return run(languageCode, options);
    });
    interrupt = abort;
    signal?.addEventListener("abort", abort);
    const settle = () => {
      // A newer call may have put its own `abort` here by now, and that one must stay.
      if (interrupt === abort) interrupt = undefined;
      signal?.removeEventListener("abort", abort);
    };
    // A failure ends here as well, so the next listening waits for this one but doesn't fail with
    // it.
    last = heard.then(settle, settle);
    return { heard, stop: () => recogniser.stop() };
  },
} satisfies SpeechRecognition;
