/**
 * Ways to show a term; the values don't follow the listing.
 */
export enum TypeMixGame {
  QUESTION = 0,
  DEFINITION = 1,
  REARRANGE = 5,
  VIDEO = 2,
  SPEAK = 3,
}
