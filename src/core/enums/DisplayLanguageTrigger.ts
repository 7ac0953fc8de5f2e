/**
 * Choices of a fixed display language, each written in that language.
 */
export enum DisplayLanguageTrigger {
  ALWAYS_EN = "English",
  ALWAYS_VI = "Tiếng Việt",
  ALWAYS_ZH = "中文",
}
