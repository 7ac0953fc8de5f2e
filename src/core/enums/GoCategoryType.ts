export enum GoCategoryType {
  HOME = "home",
  BROWSER = "browser",
  BOTH = "both",
}
