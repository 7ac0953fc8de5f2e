/**
 * A single type of category list, with the value "all".
 */
export enum GoCategoryListType {
  ALL = "all",
}
