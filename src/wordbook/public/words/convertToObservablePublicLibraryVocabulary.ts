import type { LibraryPhrase, LibraryPhraseTranslation, LibraryPhraseTranslations } from "./LibraryPhrase";
import { ObservablePublicLibraryVocabulary } from "./ObservablePublicLibraryVocabulary";

/** The translations into the given languages, one language after the other. */
const getPhraseTsByLang = (
  languageCodes: readonly (string | null | undefined)[],
  translations: LibraryPhraseTranslations | null | undefined,
): LibraryPhraseTranslation[] =>
  [...new Set(languageCodes)].flatMap((code) => (code && translations?.[code]) || []);

/** Of all the translations that the library answers, those into the learner's languages are kept. */
export const convertToObservablePublicLibraryVocabulary = (
  answer: { phrase?: LibraryPhrase[] | null; phrase_ts?: LibraryPhraseTranslations | null },
  ...languageCodes: (string | null | undefined)[]
): ObservablePublicLibraryVocabulary =>
  new ObservablePublicLibraryVocabulary({
    phrases: answer.phrase ?? [],
    phrase_ts: getPhraseTsByLang(languageCodes, answer.phrase_ts),
  });
