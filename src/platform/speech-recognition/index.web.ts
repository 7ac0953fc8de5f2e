/*
 * Listens with the browser's own recogniser and, if asked and possible, records beside it. Each
 * `listen` interrupts the one before, makes a new recogniser and passes its results to a
 * `SpeechCollector`. Every ending, whether a pause, `stop`, an abort or an error, runs through
 * `onend` to `finish`, which closes the recording and then settles `heard`. A timer calls `onend`
 * itself when the browser doesn't.
 */
import { recorder } from "../recorder";
import { isSilence, type RecognitionFailure, toRecognitionFailure } from "./RecognitionFailure";
import { SpeechCollector } from "./SpeechCollector";
import { stopLimit } from "./stopLimit";
import type { HeardSpeech, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech } from "./types";

interface BrowserRecogniser {
  lang: string;
  interimResults: boolean;
  maxAlternatives: number;
  continuous: boolean;
  onresult(event: { resultIndex: number; results: SpeechRecognitionResultList }): void;
  onerror(event: { error: string; message: string }): void;
  onend(): void;
  start(): void;
  stop(): void;
  abort(): void;
}

const getRecogniser = () => {
  const { SpeechRecognition, webkitSpeechRecognition } = globalThis as unknown as Record<
    string,
    (new () => BrowserRecogniser) | undefined
  >;
  return SpeechRecognition ?? webkitSpeechRecognition;
};

/** On Android's browsers only one can have the microphone. */
const canRecordMeanwhile = () => !/Android/i.test(navigator.userAgent);

/**
 * The abort of the latest listening. `finish` clears it only while it is still its own, so an
 * older one that ends late can't take away the newer one's.
 */
let interrupt: (() => void) | undefined;

export const speechRecognition = {
  isAvailable: (_languageCode) => getRecogniser() !== undefined,
  canRecordMeanwhile,
  requestPermission: () => recorder.requestPermission(),
  listen(languageCode, { isContinuous = false, recordTo, onText, onLoudness, signal } = {}) {
    interrupt?.();
    const Recogniser = getRecogniser();
    if (!Recogniser) return { heard: Promise.reject(toRecognitionFailure("service-not-allowed")), stop() {} };
    const recogniser = new Recogniser();
    const speech = new SpeechCollector(onText);
    // A missing recording is no reason to stop listening.
    const recording =
      recordTo && canRecordMeanwhile()
        ? recorder
            .start(recordTo, { onProgress: ({ loudness }) => onLoudness?.(loudness) })
            .catch(() => undefined)
        : undefined;
    let limit: ReturnType<typeof setTimeout> | undefined;
    /** Ends it also without the recogniser. */
    const end = (wish: "stop" | "abort") => {
      recogniser[wish]();
      // The first wish sets the timer and later ones keep it, so calling `stop` again doesn't
      // prolong the wait.
      limit ??= setTimeout(() => {
        // An error that comes from this forced abort must not turn a plain `stop` into a failure.
        // After a real abort, `failure` is already set.
        recogniser.onerror = () => {};
        recogniser.abort();
        recogniser.onend();
      }, stopLimit);
    };
    const heard = new Promise<HeardSpeech>((resolve, reject) => {
      let failure: RecognitionFailure | undefined;
      const abort = () => {
        // Set before the recogniser is told, so that `??=` in `onerror` keeps this as the reason.
        failure ??= toRecognitionFailure("aborted");
        end("abort");
      };
      const finish = async () => {
        clearTimeout(limit);
        // The end may be reported after the timer has already called `onend`; it must not finish a
        // second time.
        recogniser.onend = () => {};
        if (interrupt === abort) interrupt = undefined;
        signal?.removeEventListener("abort", abort);
        // What could not be understood can still be heard.
        const isWanted = failure?.problem !== "interrupted";
        // `heard` settles only after the recorder is done. Its own failure is swallowed, so the
        // text still arrives.
        await (await recording)?.[isWanted ? "stop" : "cancel"]().catch(() => undefined);
        if (failure) throw failure;
        return speech.heard;
      };
      interrupt = abort;
      signal?.addEventListener("abort", abort);
      Object.assign(recogniser, {
        lang: languageCode,
        interimResults: true,
        maxAlternatives: 3,
        continuous: isContinuous,
      });
      recogniser.onresult = ({ resultIndex, results }) => {
        const texts = (index: number) => Array.from(results[index]!, ({ transcript }) => transcript);
        // Interim pieces that belong together may come one by one.
        const open: string[] = [];
        // Earlier results haven't changed, and taking a final one again would double its text.
        for (let index = resultIndex; index < results.length; index++) {
          if (results[index]!.isFinal) speech.take(texts(index), true);
          else open.push(texts(index)[0] ?? "");
        }
        // `take` replaces the interim text, so the open pieces go in together: "green" and " tea"
        // become "green tea", where one by one only " tea" would remain.
        if (open.length > 0) speech.take([open.join("")], false);
      };
      recogniser.onerror = ({ error, message }) => {
        if (!isSilence(error)) failure ??= toRecognitionFailure(error, message);
      };
      recogniser.onend = () => finish().then(resolve, reject);
      recogniser.start();
    });
    return { heard, stop: () => end("stop") };
  },
} satisfies SpeechRecognition;
