export interface Locale {
  /** The learner's languages, the preferred first, as language tags: "en-GB", "vi-VN", "zh-Hans-CN". */
  getLanguages(): string[];
  /** Two capital letters, when the device tells. */
  getCountry(): string | undefined;
  /**
   * How many minutes the clocks lie ahead of universal time at that moment: the device's, or those of a zone of the
   * time-zone database, such as "Europe/Berlin".
   */
  getUtcOffset(time: number, timeZone?: string): number;
}
