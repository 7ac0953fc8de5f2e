/**
 * Four states of an activity, each with its name as value.
 */
export enum ActivityState {
  INACTIVE = "INACTIVE",
  ACTIVE = "ACTIVE",
  ERROR = "ERROR",
  NOT_FOUND = "NOT_FOUND",
}
