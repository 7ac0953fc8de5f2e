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
  /** The turns that were spoken. */
  strArr?: readonly number[];
  /** From 0 to 1. */
  percent?: number;
  /** Seconds, of all plays together. */
  timeSpend?: number;
}

/** By game; one that was never played is missing. */
export type ClipEntries = { readonly [Type in ProgressGameType]?: GameEntry };

/** Where a play has come to. */
export type GamePlace = Pick<GameEntry, "currentIndex" | "listenedArr" | "strArr" | "percent">;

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
