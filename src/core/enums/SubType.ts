/**
 * Two lower-case kinds, whose values equal their member names.
 */
export enum SubType {
  tovi = "tovi",
  youtube = "youtube",
}
