/**
 * Grades from the worst to the best, worded as in Feedback.
 */
export enum Grade {
  POOR = "Poor",
  FAIR = "Fair",
  GOOD = "Good",
  GREAT = "Great",
  SUPERB = "Superb",
}
