/**
 * Same words as Grade, yet TypeScript keeps the two types apart.
 */
export enum Feedback {
  POOR = "Poor",
  FAIR = "Fair",
  GOOD = "Good",
  GREAT = "Great",
  SUPERB = "Superb",
}
