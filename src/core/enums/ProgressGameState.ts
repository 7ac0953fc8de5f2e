/**
 * Stages of a game; being strings, they cannot be compared by order.
 */
export enum ProgressGameState {
  FINISH = "FINISH",
  START = "START",
  READY = "READY",
}
