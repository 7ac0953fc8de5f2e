import { MAX_SPEED_AUDIO, NUMBER_MILE_STONE_AUDIO } from "@/core/tables/constants";

/** With this top, the milestones lie at half, one, one and a half and twice the voice's own pace. */
export const TOP_SPEED = 2.5 * MAX_SPEED_AUDIO;
export const SPEED_STEP = TOP_SPEED / 100;
/** A voice with no pace at all would never end its first word. */
export const LOWEST_SPEED = 10 * SPEED_STEP;

export const MILESTONES = Array.from(
  { length: NUMBER_MILE_STONE_AUDIO },
  (_, place) => (TOP_SPEED / (NUMBER_MILE_STONE_AUDIO + 1)) * (place + 1),
);

/** The nearest speed that the scale has. */
export const toSpeed = (value: number): number =>
  Math.min(Math.max(Math.round(value / SPEED_STEP) * SPEED_STEP, LOWEST_SPEED), TOP_SPEED);

/** 1 is the voice's own pace. */
export const toRate = (speed: number): number => Math.max(speed, LOWEST_SPEED) / MAX_SPEED_AUDIO;

export const formatSpeed = (speed: number): string => `${Math.round(toRate(speed) * 100) / 100}x`;
