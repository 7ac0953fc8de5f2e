import { ExpoSpeechRecognitionModule as recogniser } from "expo-speech-recognition";
import { Platform } from "react-native";
import { audioSession } from "../audio-session";
import { takeRecording } from "../recorder/takeRecording";
import { isSilence, type RecognitionFailure, toFailure } from "./RecognitionFailure";
import { SpeechCollector } from "./SpeechCollector";
import type { HeardSpeech, ListeningOptions, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech } from "./types";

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

/** The recogniser is one for all, and answers `stop` and `abort` with events also when it is idle. */
interface Progress {
  isRunning: boolean;
  wish?: "stop" | "abort";
}

interface Round {
  failure?: RecognitionFailure;
  /** The address of the library's own file. */
  recording?: string | null;
}

/** From the recogniser's start to its last event. */
function listenOnce(
  languageCode: string,
  options: ListeningOptions,
  speech: SpeechCollector,
): Promise<Round> {
  const { isContinuous = false, recordTo, onLoudness } = options;
  const round: Round = {};
  let listeners: { remove(): void }[] = [];
  return new Promise<Round>((resolve) => {
    listeners = [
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
        round.recording ??= uri;
      }),
      recogniser.addListener("error", ({ error, message }) => {
        if (!isSilence(error)) round.failure ??= toFailure(error, message);
      }),
      recogniser.addListener("end", () => resolve(round)),
    ];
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
  }).finally(() => {
    for (const listener of listeners) listener.remove();
  });
}

/** Before Android 13, listening ends at the first pause whatever it is asked to do. */
const endsAtPauses = () => Platform.OS === "android" && Platform.Version < 33;

async function run(
  languageCode: string,
  options: ListeningOptions,
  progress: Progress,
): Promise<HeardSpeech> {
  const speech = new SpeechCollector(options.onText);
  const letGo = audioSession.hold();
  progress.isRunning = true;
  try {
    let round = await listenOnce(languageCode, options, speech);
    while (options.isContinuous && endsAtPauses() && !round.failure && !progress.wish) {
      speech.endPiece();
      round = await listenOnce(languageCode, options, speech);
      // A recogniser that is stopped as it starts again fails, which must not cost what was said before.
      if (progress.wish !== "abort" && speech.heard.text && round.failure) return speech.heard;
    }
    progress.isRunning = false;
    // What could not be understood can still be heard.
    const isWanted = round.failure?.problem !== "interrupted";
    if (round.recording) await takeRecording(round.recording, isWanted ? options.recordTo : undefined);
    if (round.failure) throw round.failure;
    return speech.heard;
  } finally {
    progress.isRunning = false;
    letGo();
    await audioSession.playThroughSpeaker();
  }
}

export const speechRecognition = {
  isAvailable: () => recogniser.isRecognitionAvailable(),
  canRecordMeanwhile: () => recogniser.supportsRecording(),
  requestPermission: async () => (await recogniser.requestPermissionsAsync()).granted,
  listen(languageCode, options = {}) {
    interrupt?.();
    const { signal } = options;
    // All share the recogniser's events: the end of the one before must not pass for the end of this one.
    const before = new Promise<void>((resolve) => {
      const limit = setTimeout(resolve, PATIENCE);
      void last.then(() => clearTimeout(limit)).then(resolve);
    });
    const progress: Progress = { isRunning: false };
    const end = (wish: "stop" | "abort") => {
      if (progress.wish !== "abort") progress.wish = wish;
      if (progress.isRunning) recogniser[wish]();
    };
    const abort = () => end("abort");
    // The first sound of the app must not set its mode while the microphone is open.
    const heard = before.then(audioSession.prepare).then(() => {
      if (progress.wish === "abort" || signal?.aborted) throw toFailure("aborted");
      return progress.wish ? { text: "", alternatives: [] } : run(languageCode, options, progress);
    });
    interrupt = abort;
    signal?.addEventListener("abort", abort);
    const settle = () => {
      if (interrupt === abort) interrupt = undefined;
      signal?.removeEventListener("abort", abort);
    };
    last = heard.then(settle, settle);
    return { heard, stop: () => end("stop") };
  },
} satisfies SpeechRecognition;
