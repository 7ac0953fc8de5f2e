/*
 * Gives tests an answer prepared in advance: `listen` takes what is in `next` and settles `heard`
 * with it before it returns. With nothing there, `heard` stays open until `stop` resolves it with
 * an empty text or the signal's abort rejects it.
 */
import { RecognitionFailure, type RecognitionProblem, toRecognitionFailure } from "./RecognitionFailure";
import type { HeardSpeech, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech } from "./types";

/** Hears what a test has put into `next`: a text, or what goes wrong. Without it, it listens until it is stopped. */
export const speechRecognition = {
  next: undefined as string | { problem: RecognitionProblem } | undefined,
  isInstalled: true,
  isAllowed: true,
  isAvailable: (_languageCode: string): boolean => speechRecognition.isInstalled,
  canRecordMeanwhile: (): boolean => true,
  requestPermission: async (): Promise<boolean> => speechRecognition.isAllowed,
  listen(_languageCode, { onText, signal } = {}) {
    // Read before it is cleared, so each answer serves one `listen`; the following call waits
    // unless the test fills `next` again.
    const { next } = speechRecognition;
    speechRecognition.next = undefined;
    let stop = () => {};
    const heard = new Promise<HeardSpeech>((resolve, reject) => {
      stop = () => resolve({ text: "", alternatives: [] });
      // A promise settles once, so an abort after the answer was given changes nothing.
      signal?.addEventListener("abort", () => reject(toRecognitionFailure("aborted")));
      if (typeof next === "object") reject(new RecognitionFailure(next.problem));
      else if (next !== undefined) {
        onText?.(next);
        resolve({ text: next, alternatives: [] });
      }
    });
    return { heard, stop };
  },
} satisfies SpeechRecognition & Record<string, unknown>;
