import { files } from "../files/index.node";
import type { Recorder } from "./types";

/** Records silence; `isAllowed` is the learner's answer. */
export const recorder = {
  isAllowed: true,
  requestPermission: async (): Promise<boolean> => recorder.isAllowed,
  openSettings: async () => {},
  async start(path, { onProgress } = {}) {
    if (!recorder.isAllowed) throw new Error("The microphone may not be used.");
    onProgress?.({ seconds: 0, loudness: 0 });
    return { stop: () => files.write(path, new Uint8Array(1)), cancel: async () => {} };
  },
} satisfies Recorder & { isAllowed: boolean };
