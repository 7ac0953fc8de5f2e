/**
 * Kinds of activity, with coin as the single one.
 */
export enum ActivityType {
  COIN = "coin",
}
