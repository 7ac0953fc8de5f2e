/*
 * Lists four point values for each of four games; `satisfies` checks the length of every row while
 * `as const` keeps the exact numbers.
 */
import { ProgressGameType } from "../enums/ProgressGameType";

type GamePoints = readonly [number, number, number, number];

/** The listening game pays no points. */
export const videoGamePoint = {
  [ProgressGameType.QUIZ]: [30, 15, 0, 0],
  [ProgressGameType.SHADOW]: [50, 30, 15, 100],
  [ProgressGameType.WRITE]: [50, 25, 10, 100],
  [ProgressGameType.ROLE_PLAY]: [100, 80, 50, 200],
} as const satisfies Partial<Record<ProgressGameType, GamePoints>>;
