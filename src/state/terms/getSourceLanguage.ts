const ENGLISH_SOURCES = ["Tovi English", "WordNet"];

/** Of a source that explains words in one language, whichever language its readers speak. */
export const getSourceLanguage = (source: string): string | undefined =>
  ENGLISH_SOURCES.includes(source) ? "en" : undefined;
