import type { Sound, SoundSource } from "./types";

/** What was played, for tests to look at. */
export const sound = {
  played: [] as SoundSource[],
  async play(source, { onStart } = {}) {
    onStart?.();
    sound.played.push(source);
  },
} satisfies Sound & { played: SoundSource[] };
