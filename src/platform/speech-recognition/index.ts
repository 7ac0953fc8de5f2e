import { ExpoSpeechRecognitionModule as recogniser } from "expo-speech-recognition";
import { Platform } from "react-native";
import { audioSession } from "../audio-session";
import { locale } from "../locale";
import { takeRecording } from "../recorder/takeRecording";
import { isSilence, type RecognitionFailure, toRecognitionFailure } from "./RecognitionFailure";
import { SpeechCollector } from "./SpeechCollector";
import { stopLimit } from "./stopLimit";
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

/** The countries in which the app's languages are mostly learnt, where the language's own code doesn't name it. */
const USUAL_COUNTRIES: Readonly<Record<string, string>> = { en: "US", pt: "BR", zh: "CN" };

const getLanguage = (code: string) => code.split(/[-_]/)[0];

/** What the system can understand, as "en-US"; empty where it doesn't tell. */
let locales: readonly string[] | undefined;
const localesLoaded = new Promise<void>((resolve) => {
  // Some of Android's recognisers never answer.
  const limit = setTimeout(resolve, PATIENCE);
  const keep = (answer: readonly string[]) => {
    locales = answer;
    clearTimeout(limit);
    resolve();
  };
  recogniser.getSupportedLocales({}).then(
    (answer) => keep(answer.locales),
    () => keep([]),
  );
});

/** iPhones take no language without a country. */
async function getLocale(languageCode: string): Promise<string> {
  await localesLoaded;
  const own = locales?.filter((name) => getLanguage(name) === getLanguage(languageCode)) ?? [];
  const language = getLanguage(languageCode) ?? "";
  // Hong Kong's Chinese is another language to the recogniser.
  const ownCountry = language === "zh" ? undefined : locale.getCountry();
  const countries = [ownCountry, USUAL_COUNTRIES[language], language.toUpperCase()];
  const wished = [languageCode, ...countries.map((country) => `${language}-${country}`)];
  return wished.find((name) => own.includes(name)) ?? own[0] ?? languageCode;
}

let interrupt: (() => void) | undefined;
let last: Promise<unknown> = Promise.resolve();

/** The recogniser is one for all, and answers `stop` and `abort` with events also when it is idle. */
interface Progress {
  isRunning: boolean;
  wish?: "stop" | "abort";
  /** Ends it without the recogniser. */
  giveUp?(): void;
}

interface Round {
  failure?: RecognitionFailure;
  /** The address of the library's own file. */
  recording?: string | null;
}

/** From the recogniser's start to its last event. */
function listenOnce(
  lang: string,
  options: ListeningOptions,
  speech: SpeechCollector,
  progress: Progress,
): Promise<Round> {
  const { isContinuous = false, recordTo, onLoudness } = options;
  const round: Round = {};
  let listeners: { remove(): void }[] = [];
  return new Promise<Round>((resolve) => {
    progress.giveUp = () => {
      if (progress.wish === "abort") round.failure ??= toRecognitionFailure("aborted");
      resolve(round);
    };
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
        if (!isSilence(error)) round.failure ??= toRecognitionFailure(error, message);
      }),
      recogniser.addListener("end", () => resolve(round)),
    ];
    recogniser.start({
      lang,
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

async function run(lang: string, options: ListeningOptions, progress: Progress): Promise<HeardSpeech> {
  const speech = new SpeechCollector(options.onText);
  const letGo = audioSession.hold();
  progress.isRunning = true;
  try {
    let round = await listenOnce(lang, options, speech, progress);
    while (options.isContinuous && endsAtPauses() && !round.failure && !progress.wish) {
      speech.endPiece();
      round = await listenOnce(lang, options, speech, progress);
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
  isAvailable: (languageCode) =>
    Platform.OS === "ios"
      ? // Asked itself, it answers for the phone's own language only.
        !locales || locales.some((name) => getLanguage(name) === getLanguage(languageCode))
      : recogniser.isRecognitionAvailable(),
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
    let limit: ReturnType<typeof setTimeout> | undefined;
    const end = (wish: "stop" | "abort") => {
      if (progress.wish !== "abort") progress.wish = wish;
      if (!progress.isRunning) return;
      recogniser[wish]();
      limit ??= setTimeout(() => {
        if (interrupt === abort) recogniser.abort();
        progress.giveUp?.();
      }, stopLimit);
    };
    const abort = () => end("abort");
    // The first sound of the app must not set its mode while the microphone is open.
    const heard = before.then(audioSession.prepare).then(async () => {
      const lang = await getLocale(languageCode);
      if (progress.wish === "abort" || signal?.aborted) throw toRecognitionFailure("aborted");
      return progress.wish ? { text: "", alternatives: [] } : run(lang, options, progress);
    });
    interrupt = abort;
    signal?.addEventListener("abort", abort);
    const settle = () => {
      clearTimeout(limit);
      if (interrupt === abort) interrupt = undefined;
      signal?.removeEventListener("abort", abort);
    };
    last = heard.then(settle, settle);
    return { heard, stop: () => end("stop") };
  },
} satisfies SpeechRecognition;
