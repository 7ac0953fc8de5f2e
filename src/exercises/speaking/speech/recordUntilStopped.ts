/*
 * Records into a file until the caller stops it or aborts the signal; both resolve one promise,
 * for which the running recording waits.
 */
import { recorder } from "@/platform/recorder";
import { RecognitionFailure } from "@/platform/speech-recognition";

interface RecordingControls {
  onLoudness(loudness: number): void;
  /** Aborting drops the recording. */
  signal: AbortSignal;
  isWav?: boolean;
}

/** `recorded` resolves when the file is complete. */
export function recordUntilStopped(path: string, { onLoudness, signal, isWav }: RecordingControls) {
  let stop = () => {};
  const isStopped = new Promise<void>((resolve) => {
    stop = resolve;
    signal.addEventListener("abort", () => resolve());
  });
  const record = async () => {
    const recording = await recorder.start(path, {
      isWav,
      onProgress: ({ loudness }) => onLoudness(loudness),
    });
    // A stop during the start is not lost: the promise is then already resolved.
    await isStopped;
    await recording[signal.aborted ? "cancel" : "stop"]();
    // Rejects, so that a cancelled recording is not taken for a complete one.
    if (signal.aborted) throw new RecognitionFailure("interrupted");
  };
  return { recorded: record(), stop };
}
