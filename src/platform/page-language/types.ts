/** Tells a browser in which language the page speaks: screen readers and offers to translate go by it. */
export interface PageLanguage {
  /** "en", "vi" or "zh". */
  set(code: string): void;
}
