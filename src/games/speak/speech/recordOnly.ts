/*
 * Records the learner until stop is called or the signal aborts, and then always rejects "heard",
 * since no text can come of it.
 */
import { recorder } from "@/platform/recorder";
import { type Listening, RecognitionFailure } from "@/platform/speechRecognition";

interface Options {
  onLoudness(loudness: number): void;
  signal: AbortSignal;
}

/** Listens without understanding a word, for devices that can't: learners can still compare by ear. */
export function recordOnly(path: string, { onLoudness, signal }: Options): Listening {
  // Replaced at once, as a promise runs its executor synchronously; the stop returned below is the
  // real one.
  let stop = () => {};
  // Stays resolved: a stop that comes while the recorder is still starting takes effect as soon as
  // it has started.
  const isStopped = new Promise<void>((resolve) => {
    stop = resolve;
    signal.addEventListener("abort", () => resolve());
  });
  const record = async () => {
    const recording = await recorder.start(path, { onProgress: ({ loudness }) => onLoudness(loudness) });
    await isStopped;
    // An abort discards the recording; a normal stop keeps it for playing back.
    await recording[signal.aborted ? "cancel" : "stop"]();
    // Thrown after a normal stop too: SpeechEngine then looks for the recording and shows
    // "unavailable" as the problem.
    throw new RecognitionFailure("unavailable");
  };
  return { heard: record(), stop };
}
