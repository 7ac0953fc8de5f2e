/**
 * Kinds of video list; some values are in capitals, others are not.
 */
export enum GoVideoListType {
  RECENTLY = "recently",
  CATEOGRY_ID = "categoryId",
  WATCHED = "WATCHED",
  FAVORITE = "FAVORITE",
  HIGH_LIGHT = "HIGH_LIGHT",
}
