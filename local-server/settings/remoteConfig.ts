/**
 * Holds the constant answer of the remote configuration route. `pair` is spread into each
 * supported pair, so all of them learn English with the built-in dictionary and differ in the
 * language of translation and the priority. A field written after the spread would override the
 * shared one.
 */
const pair = { learningLanguageCode: "en", builtInDictionary: true };

/** What `/get-remote-config` answers: languages on offer, and how eagerly devices synchronise. */
export const remoteConfig = {
  languages: [
    { languageCode: "en", fullName: "English", countryCode: "US" },
    { languageCode: "vi", fullName: "Vietnamese", countryCode: "VN" },
    { languageCode: "zh", fullName: "Chinese", countryCode: "CN" },
  ],
  supportedLanguagePairs: [
    { ...pair, translatedToLanguageCode: "vi", showPremadeFlashcards: true, priority: 1 },
    { ...pair, translatedToLanguageCode: "zh", priority: 2 },
    { ...pair, translatedToLanguageCode: "en", priority: 3 },
  ],
  app: {},
  ad: { isEnabled: true, termsBetweenAds: 50 },
  // Delays are in milliseconds.
  sync: {
    uploadLimit: 100,
    downloadLimit: 500,
    minDelay: 500,
    maxDelay: 60_000,
    incrementDelayOnError: 5000,
  },
};
