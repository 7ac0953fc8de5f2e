import { ExpoSpeechRecognitionModule as recogniser } from "expo-speech-recognition";
import { files } from "../files";
import { isSilence, type RecognitionFailure, toFailure } from "./RecognitionFailure";
import { SpeechCollector } from "./SpeechCollector";
import type { HeardSpeech, SpeechRecognition } from "./types";

export { RecognitionFailure, type RecognitionProblem } from "./RecognitionFailure";
export type { HeardSpeech, Listening } from "./types";

/** The loudest that the recogniser reports; what is below zero can't be heard. */
const LOUDEST = 10;

let interrupt: (() => void) | undefined;

export const speechRecognition = {
  isAvailable: () => recogniser.isRecognitionAvailable(),
  requestPermission: async () => (await recogniser.requestPermissionsAsync()).granted,
  listen(languageCode, { isContinuous = false, recordTo, onText, onLoudness, signal } = {}) {
    interrupt?.();
    const speech = new SpeechCollector(onText);
    const heard = new Promise<HeardSpeech>((resolve, reject) => {
      let failure: RecognitionFailure | undefined;
      let recording: string | null = null;
      const finish = async () => {
        if (interrupt === abort) interrupt = undefined;
        signal?.removeEventListener("abort", abort);
        for (const listener of listeners) listener.remove();
        if (failure) throw failure;
        if (recordTo && recording) await files.write(recordTo, await files.readBytes(recording));
        return speech.heard;
      };
      const abort = () => {
        failure ??= toFailure("aborted");
        recogniser.abort();
        // The next one must not take this one's end for its own.
        finish().then(resolve, reject);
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
          if (!isSilence(error)) failure = toFailure(error, message);
        }),
        recogniser.addListener("end", () => finish().then(resolve, reject)),
      ];
      interrupt = abort;
      signal?.addEventListener("abort", abort);
      recogniser.start({
        lang: languageCode,
        interimResults: true,
        maxAlternatives: 3,
        continuous: isContinuous,
        volumeChangeEventOptions: { enabled: true, intervalMillis: 100 },
        recordingOptions:
          recordTo && recogniser.supportsRecording()
            ? { persist: true, outputFileName: "speech.wav" }
            : undefined,
      });
    });
    return { heard, stop: () => recogniser.stop() };
  },
} satisfies SpeechRecognition;
