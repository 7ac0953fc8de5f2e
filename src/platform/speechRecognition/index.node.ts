/*
 * Lets a test play the speaker while the code under test listens. `listen` keeps its options and
 * the promise's two handles in `current`, and `say` or `fail` settles the latest listening through
 * them.
 */
import { RecognitionFailure, type RecognitionProblem, toFailure } from "./RecognitionFailure";
import type { HeardSpeech, ListeningOptions, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech, Listening } from "./types";

interface Current {
  options: ListeningOptions;
  resolve(heard: HeardSpeech): void;
  reject(failure: RecognitionFailure): void;
}

let current: Current | undefined;

/** Tests speak with `say`, or let it fail. */
export const speechRecognition = {
  isInstalled: true,
  isAllowed: true,
  isAvailable: (): boolean => speechRecognition.isInstalled,
  requestPermission: async (): Promise<boolean> => speechRecognition.isAllowed,
  listen(_languageCode, options = {}) {
    // `current` is never cleared: rejecting one that has already settled does nothing.
    current?.reject(toFailure("aborted"));
    const heard = new Promise<HeardSpeech>((resolve, reject) => {
      current = { options, resolve, reject };
      options.signal?.addEventListener("abort", () => reject(toFailure("aborted")));
    });
    // Stopping is the same as saying nothing: `onText` also gets the empty text.
    return { heard, stop: () => speechRecognition.say("") };
  },
  say(text: string) {
    // The text is told before `heard` resolves; without a listening, nothing happens.
    current?.options.onText?.(text);
    current?.resolve({ text, alternatives: [] });
  },
  fail(problem: RecognitionProblem) {
    current?.reject(new RecognitionFailure(problem));
  },
} satisfies SpeechRecognition & Record<string, unknown>;
