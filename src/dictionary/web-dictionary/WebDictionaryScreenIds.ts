/**
 * Names the ids of the web dictionary screen and its top bar.
 */
export enum WebDictionaryScreenIds {
  SCREEN = "WEB_DICTIONARY_SCREEN",
  TOP_BAR = "THEME_TOP_BAR",
}
