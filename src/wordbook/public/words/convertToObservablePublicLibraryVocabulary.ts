import { getPhraseTsByLang } from "./getPhraseTsByLang";
import type { LibraryPhrase, LibraryPhraseTranslations } from "./LibraryPhrase";
import { ObservablePublicLibraryVocabulary } from "./ObservablePublicLibraryVocabulary";

/** Of all the translations that the library answers, those into the learner's languages are kept. */
export const convertToObservablePublicLibraryVocabulary = (
  answer: { phrase?: LibraryPhrase[] | null; phrase_ts?: LibraryPhraseTranslations | null },
  ...languageCodes: (string | null | undefined)[]
): ObservablePublicLibraryVocabulary =>
  new ObservablePublicLibraryVocabulary({
    phrases: answer.phrase ?? [],
    phrase_ts: getPhraseTsByLang(languageCodes, answer.phrase_ts),
  });
