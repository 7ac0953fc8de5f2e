import { observableRecordOf } from "@/state/observableRecordOf";
import { recordOf } from "@/state/recordOf";

interface Spoken {
  /** Recordings in a female and in a male voice. */
  audio_f?: string | null;
  audio_m?: string | null;
  created_at?: string;
  updated_at?: string;
}

/** A term of the public library in the language that it was written for. */
interface LibraryPhrase extends Spoken {
  id: string | number;
  text: string;
  /** Names the phrase in all languages. */
  code: string;
  image?: string | null;
  original_lang: string;
  def?: string | null;
}

/** The same phrase in another language. */
interface LibraryPhraseTranslation extends Spoken {
  id: string | number;
  script: string;
  phrase_code: string;
  pronun?: string | null;
  lang: string;
}

/** The translations by language code. */
type LibraryPhraseTranslations = Readonly<Record<string, readonly LibraryPhraseTranslation[]>>;

/** A phrase of the library or its translation, in the one shape that the screens show. */
class ObservablePublicLibraryTerm extends observableRecordOf<{
  id: string | number;
  text: string;
  /** The same for a phrase and its translations. */
  code: string;
  image: string | null | undefined;
  pronunciation: string | null | undefined;
  created_at: string | undefined;
  updated_at: string | undefined;
  audio_f: string | null | undefined;
  audio_m: string | null | undefined;
  def: string;
  lang: string;
  defEn: string | undefined;
}>() {}

/** Phrases of the library with their translations into the learner's two languages. */
class ObservablePublicLibraryVocabulary extends recordOf<{
  phrases: LibraryPhrase[];
  phrase_ts: LibraryPhraseTranslation[];
}>() {
  get getCommonFromPhrase(): ObservablePublicLibraryTerm[] {
    return this.phrases.map(
      ({ id, text, code, image, created_at, updated_at, audio_f, audio_m, def, original_lang }) =>
        new ObservablePublicLibraryTerm({
          id,
          text,
          code,
          image,
          pronunciation: null,
          created_at,
          updated_at,
          audio_f,
          audio_m,
          def: def ?? "",
          lang: original_lang,
          defEn: undefined,
        }),
    );
  }

  get getCommonFromPhraseTs(): ObservablePublicLibraryTerm[] {
    return this.phrase_ts.map(
      ({ id, script, phrase_code, pronun, created_at, updated_at, audio_f, audio_m, lang }) =>
        new ObservablePublicLibraryTerm({
          id,
          text: script,
          code: phrase_code,
          image: "",
          pronunciation: pronun,
          created_at,
          updated_at,
          audio_f,
          audio_m,
          def: script,
          lang,
          defEn: undefined,
        }),
    );
  }
}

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
