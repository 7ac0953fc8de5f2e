/**
 * Which terms a review puts first, if any, in readable English.
 */
export enum ReviewPriority {
  DUE_TERMS_FIRST = "Due terms first",
  NEW_TERMS_FIRST = "New terms first",
  NO_PRIORITY = "No priority",
}
