/**
 * A single name of a custom view, equal to its member.
 */
export enum CustomViewName {
  TOP_BAR = "TOP_BAR",
}
