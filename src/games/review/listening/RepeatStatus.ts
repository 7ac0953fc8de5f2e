/**
 * Tells what repeats; "none" is truthy, so compare with members.
 */
export enum RepeatStatus {
  ONE = "one",
  ALL = "all",
  NONE = "none",
}
