import type { ProgressGameType } from "@/core/enums/ProgressGameType";

/** How far a learner is with one game of a clip. */
export interface GameEntry {
  /** Of the latest play that earned any. */
  point?: number;
  isStart?: boolean;
  /** Stays true whatever is played later. */
  isFinish?: boolean;
  /** Where the game goes on. */
  currentIndex?: number;
  /** The lines that were listened to. */
  listenedArr?: readonly number[];
  /** The lines or turns that were spoken. */
  strArr?: readonly number[];
  /** The part of `point` that a day has got already, from a play that ended with lines left out. */
  paidPoint?: number;
  /** From 0 to 1. */
  percent?: number;
  /** Seconds, of all plays together. */
  timeSpend?: number;
}

/** By game; one that was never played is missing. */
export type ClipEntries = { readonly [Type in ProgressGameType]?: GameEntry };

/** Where a play has come to. */
export type GamePlace = Pick<GameEntry, "currentIndex" | "listenedArr" | "strArr" | "paidPoint" | "percent">;

interface Play {
  point: number;
  isFinish: boolean;
  /** Seconds since the last time that the play was added. */
  seconds: number;
  place: GamePlace;
}

/** The entry after a play. A finished game stays finished when it is played again. */
export function addPlay(entry: GameEntry = {}, { point, isFinish, seconds, place }: Play): GameEntry {
  return {
    ...entry,
    ...(entry.isFinish ? undefined : { ...place, isFinish }),
    ...(isFinish ? { percent: 1 } : undefined),
    point: point || (entry.point ?? 0),
    isStart: true,
    timeSpend: (entry.timeSpend ?? 0) + seconds,
  };
}

/** `later` may have been played without knowing `earlier`, so what never goes back is taken from either. */
function mergeEntry(earlier: GameEntry | undefined, later: GameEntry): GameEntry {
  if (!earlier) return later;
  return {
    ...(earlier.isFinish ? { ...later, ...earlier } : { ...earlier, ...later }),
    point: later.point || (earlier.point ?? 0),
    timeSpend: Math.max(earlier.timeSpend ?? 0, later.timeSpend ?? 0),
  };
}

export function mergeEntries(earlier: ClipEntries, later: ClipEntries): ClipEntries {
  const played = Object.entries(later) as [ProgressGameType, GameEntry][];
  return {
    ...earlier,
    ...Object.fromEntries(played.map(([game, entry]) => [game, mergeEntry(earlier[game], entry)])),
  };
}
