/** On which lists a category stands. The values are the video service's own; no learner sees them. */
export enum GoCategoryType {
  HOME = "men",
  BROWSER = "girl",
  BOTH = "gay",
}
