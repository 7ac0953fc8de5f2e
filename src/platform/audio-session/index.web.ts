import type { AudioSession } from "./types";

/** Browsers see to it themselves. */
export const audioSession: AudioSession = {
  prepare: async () => {},
  allowRecording: async () => {},
  playThroughSpeaker: async () => {},
  hold: () => () => {},
};
