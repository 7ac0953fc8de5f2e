import { type AudioStatus, createAudioPlayer } from "expo-audio";
import { playThroughSpeaker } from "../playThroughSpeaker";
import type { Sound } from "./types";

let mode: Promise<void> | undefined;

export const sound = {
  async play(source, { volume = 1, rate = 1, from = 0, loop = false, signal, onStart } = {}) {
    mode ??= playThroughSpeaker().catch(() => undefined);
    await mode;
    if (signal?.aborted) return;
    const player = createAudioPlayer(source);
    try {
      player.volume = volume;
      player.loop = loop;
      if (rate !== 1) player.setPlaybackRate(rate, "high");
      if (from > 0) await player.seekTo(from);
      if (signal?.aborted) return;
      let hasStarted = false;
      await new Promise<void>((resolve, reject) => {
        signal?.addEventListener("abort", () => resolve());
        player.addListener("playbackStatusUpdate", ({ playing, didJustFinish, error }: AudioStatus) => {
          if (playing && !hasStarted) {
            hasStarted = true;
            onStart?.();
          }
          if (error) reject(new Error(error));
          else if (didJustFinish && !loop) resolve();
        });
        player.play();
      });
    } finally {
      player.remove();
    }
  },
} satisfies Sound;
