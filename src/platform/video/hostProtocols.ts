/*
 * Translates between the app and the players of two video hosts. For each host it holds the
 * address of the player, the messages that steer it, and a `read` that turns the host's own
 * messages into one common report. Nothing is sent or remembered here: `HostVideo` sends the
 * messages, starting with the greetings once the page has loaded, and merges each report into its
 * clock.
 */
import type { VideoHost } from "./types";

/** What a host's player tells, whatever words it has for it. */
interface HostReport {
  /**
   * A field that is left out means the message says nothing about it, so the state known before
   * stays. False is different: it reports a change to not playing or not loading.
   */
  isReady?: true;
  time?: number;
  duration?: number;
  isPlaying?: boolean;
  /** It waits for more of the video. */
  isLoading?: boolean;
  hasEnded?: true;
  hasFailed?: true;
}

interface HostProtocol {
  getAddress(id: string): string;
  /** Said when the page has loaded, so that the player begins to report. */
  greetings: readonly object[];
  play: object;
  pause: object;
  seek(seconds: number): object;
  setRate(rate: number): object;
  setMuted(isMuted: boolean): object;
  read(message: Record<string, unknown>): HostReport;
}

/**
 * Wraps a player function and its arguments: `seek(5)` becomes func "seekTo" with args [5, true].
 */
const command = (func: string, ...args: readonly unknown[]) => ({ event: "command", func, args });

const ENDED = 0;
const PLAYING = 1;
const BUFFERING = 3;

/** The host counts waiting for data as a state of its own; the learner still watches. */
function readState(state: unknown): HostReport {
  // Deliveries often carry no state; an empty report then keeps a time update from looking like a
  // pause.
  if (typeof state !== "number") return {};
  // Playing is left out on purpose: a video that played before the wait still counts as playing.
  if (state === BUFFERING) return { isLoading: true };
  // State 1 gives playing, and 0 gives not playing plus the end. Other numbers, such as that of a
  // pause, give not playing without an end.
  return { isPlaying: state === PLAYING, isLoading: false, ...(state === ENDED && { hasEnded: true }) };
}

const youtube: HostProtocol = {
  getAddress: (id) =>
    `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?enablejsapi=1&playsinline=1&controls=0&rel=0`,
  greetings: [{ event: "listening", id: 1, channel: "widget" }],
  play: command("playVideo"),
  pause: command("pauseVideo"),
  // The true lets the player fetch parts of the video that it has not loaded yet.
  seek: (seconds) => command("seekTo", seconds, true),
  setRate: (rate) => command("setPlaybackRate", rate),
  setMuted: (isMuted) => command(isMuted ? "mute" : "unMute"),
  read({ event, info }) {
    if (event === "onReady") return { isReady: true };
    if (event === "onError") return { hasFailed: true };
    if (event === "onStateChange") return readState(info);
    if (event !== "infoDelivery" && event !== "initialDelivery") return {};
    // Info can be missing or null; the empty record then leads to an empty report.
    const { currentTime, duration, playerState } = (info ?? {}) as Record<string, unknown>;
    // Only numbers are passed on, and a length of 0 is left out, since it would mean unknown. A
    // delivery with duration 90 and state 1 gives that length, playing and not loading.
    return {
      ...(typeof currentTime === "number" && { time: currentTime }),
      ...(typeof duration === "number" && duration > 0 && { duration }),
      ...readState(playerState),
    };
  },
};

const vimeo: HostProtocol = {
  getAddress: (id) =>
    `https://player.vimeo.com/video/${encodeURIComponent(id)}?api=1&playsinline=1&controls=0`,
  greetings: ["timeupdate", "play", "pause", "bufferstart", "bufferend", "ended", "error"].map((value) => ({
    method: "addEventListener",
    value,
  })),
  play: { method: "play" },
  pause: { method: "pause" },
  seek: (seconds) => ({ method: "setCurrentTime", value: seconds }),
  setRate: (rate) => ({ method: "setPlaybackRate", value: rate }),
  setMuted: (isMuted) => ({ method: "setMuted", value: isMuted }),
  read({ event, data }) {
    // Events without data are read as an empty record, so that taking the fields apart does not
    // throw.
    const { seconds, duration } = (data ?? {}) as { seconds?: number; duration?: number };
    const reports: Record<string, HostReport> = {
      ready: { isReady: true },
      timeupdate: { time: seconds, duration },
      play: { isPlaying: true },
      pause: { isPlaying: false },
      bufferstart: { isLoading: true },
      bufferend: { isLoading: false },
      ended: { isPlaying: false, hasEnded: true },
      error: { hasFailed: true },
    };
    // Messages without a known event, such as replies that name a method, give an empty report.
    return reports[String(event)] ?? {};
  },
};

/**
 * The type asks for an entry for each `VideoHost`, so a new host does not compile until its
 * protocol is added.
 */
export const hostProtocols: Readonly<Record<VideoHost, HostProtocol>> = { youtube, vimeo };
