/*
 * Acts as a recorder without a microphone: starting reports progress once, at zero, and stopping
 * writes a single silent sample as WAV, or one zero byte when no WAV was asked for; cancelling
 * writes nothing.
 */
import { files } from "../files/index.node";
import { encodeWav } from "./encodeWav";
import type { Recorder } from "./types";

/** Records silence; `isAllowed` is the learner's answer. */
export const recorder = {
  isAllowed: true,
  requestPermission: async (): Promise<boolean> => recorder.isAllowed,
  openSettings: async () => {},
  async start(path, { isWav, onProgress } = {}) {
    if (!recorder.isAllowed) throw new Error("The microphone may not be used.");
    onProgress?.({ seconds: 0, loudness: 0 });
    const silence = isWav ? encodeWav([new Float32Array(1)], 16_000) : new Uint8Array(1);
    return { stop: () => files.write(path, silence), cancel: async () => {} };
  },
} satisfies Recorder & { isAllowed: boolean };
