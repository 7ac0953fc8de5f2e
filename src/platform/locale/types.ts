export interface Locale {
  /** The learner's languages, the preferred first, as language tags: "en-GB", "vi-VN", "zh-Hans-CN". */
  getLanguages(): string[];
  /** Two capital letters, when the device tells. */
  getCountry(): string | undefined;
  /** As the time-zone database names it: "Asia/Ho_Chi_Minh". */
  getTimeZone(): string;
}
