/**
 * Names the screen and its top bar by fixed strings.
 */
export enum LevelBadgesScreenIds {
  SCREEN = "LEVEL_BADGES_SCREEN",
  TOP_BAR = "THEME_TOP_BAR",
}
