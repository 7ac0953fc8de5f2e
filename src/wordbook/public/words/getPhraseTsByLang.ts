import type { LibraryPhraseTranslation, LibraryPhraseTranslations } from "./LibraryPhrase";

/** The translations into the given languages, one language after the other. */
export const getPhraseTsByLang = (
  languageCodes: readonly (string | null | undefined)[],
  translations: LibraryPhraseTranslations | null | undefined,
): LibraryPhraseTranslation[] =>
  [...new Set(languageCodes)].flatMap((code) => (code && translations?.[code]) || []);
