/**
 * Tells video lists apart; the values "recently" and "categoryId" differ from their member names.
 */
export enum GoVideoListType {
  RECENTLY = "recently",
  CATEGORY_ID = "categoryId",
  WATCHED = "WATCHED",
  FAVORITE = "FAVORITE",
  HIGH_LIGHT = "HIGH_LIGHT",
}
