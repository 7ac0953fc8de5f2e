import { reviewStrings } from "../reviewStrings";

/** When a term comes back. Not every answer of a scheduler is a time. */
export const getReviewTime = (time: string): string =>
  time === "now" ? reviewStrings.now : time === "done" ? reviewStrings.learned : time;
