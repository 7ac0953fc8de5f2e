/**
 * Languages of the interface, as two-letter ISO 639-1 codes.
 */
export enum DisplayLanguage {
  EN = "en",
  VI = "vi",
  ZH = "zh",
}
