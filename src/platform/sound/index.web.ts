import type { Sound } from "./types";

export const sound = {
  async play(source, { volume = 1, rate = 1, from = 0, signal, onStart } = {}) {
    if (signal?.aborted) return;
    const player = new Audio(String(source));
    Object.assign(player, { volume, playbackRate: rate });
    if (from > 0) player.currentTime = from;
    let stop: (() => void) | undefined;
    const ended = new Promise<void>((resolve, reject) => {
      stop = resolve;
      player.onended = () => resolve();
      player.onerror = () => reject(new Error(player.error?.message || "The recording cannot be played."));
    });
    signal?.addEventListener("abort", () => stop?.());
    try {
      // It rejects when the page may not play yet, and when the player was stopped before it began.
      const started = player.play().then(onStart, (error) => {
        if (!signal?.aborted) throw error;
      });
      await Promise.all([started, ended]);
    } finally {
      player.pause();
    }
  },
} satisfies Sound;
