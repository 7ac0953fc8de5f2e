/**
 * Ways to direct a review, with readable English as values.
 */
export enum ReviewStrategy {
  FORWARD = "Forward",
  REVERSED = "Reversed",
  HALF_AND_HALF = "Half and half",
  ALTERNATING = "Alternating",
}
