/*
 * Plays each sound with a player of its own, and settles when it has ended, was stopped or failed.
 * `play` prepares the audio session and the source, `playToEnd` turns the player's events into a
 * promise, and whatever the outcome, the player and a copy made for its name are cleared away
 * afterwards.
 */
import { type AudioPlayer, createAudioPlayer } from "expo-audio";
import { audioSession } from "../audio-session";
import { nameByFormat } from "./nameByFormat";
import type { PlayOptions, Sound } from "./types";

function playToEnd(player: AudioPlayer, options: PlayOptions): Promise<void> {
  const { volume = 1, rate = 1, from = 0, signal, onStart } = options;
  let isOver = false;
  let hasStarted = false;
  let stopListening = () => {};
  return new Promise<void>((resolve, reject) => {
    const stop = () => {
      isOver = true;
      resolve();
    };
    // Before anything is awaited: a recording that can't be loaded says so only once.
    const listener = player.addListener("playbackStatusUpdate", ({ playing, didJustFinish, error }) => {
      // Status updates keep coming while it plays, so the flag lets `onStart` run just once.
      if (playing && !hasStarted) {
        hasStarted = true;
        onStart?.();
      }
      if (error) reject(new Error(error));
      else if (didJustFinish) resolve();
    });
    signal?.addEventListener("abort", stop);
    stopListening = () => {
      isOver = true;
      listener.remove();
      signal?.removeEventListener("abort", stop);
    };
    const start = async () => {
      player.volume = volume;
      if (rate !== 1) player.setPlaybackRate(rate, "high");
      if (from > 0) await player.seekTo(from);
      // The sound may have been stopped, or have failed, during the seek; it would otherwise begin
      // after the promise has settled.
      if (!isOver) player.play();
    };
    start().catch(reject);
  }).finally(() => stopListening());
}

export const sound = {
  async play(source, options = {}) {
    await audioSession.prepare();
    const named = await nameByFormat(source);
    let player: AudioPlayer | undefined;
    try {
      // An abort during the waits above had no listener yet, and its event does not come again.
      if (options.signal?.aborted) return;
      player = createAudioPlayer(named.source);
      await playToEnd(player, options);
    } finally {
      // Removing only takes a player off the library's list: it would play on, and live until it is collected.
      player?.pause();
      player?.remove();
      player?.release();
      named.dispose?.();
    }
  },
} satisfies Sound;
