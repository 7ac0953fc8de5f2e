/**
 * English labels for a first start, a return and a repetition.
 */
export enum StatusLabel {
  START = "Start learning",
  CONTINUE = "Continue",
  END = "Play again",
}
