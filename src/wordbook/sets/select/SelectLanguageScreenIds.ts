/**
 * Names the language selection screen and its top bar by fixed ids.
 */
export enum SelectLanguageScreenIds {
  SCREEN = "SELECT_LANGUAGE_SCREEN",
  TOP_BAR = "SELECT_LANGUAGE_TOP_BAR",
}
