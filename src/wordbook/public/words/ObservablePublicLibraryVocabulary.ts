/*
 * Brings phrases and their translations, which come with different field names, into one term
 * shape, so that code after it can treat both alike. The record holds the raw lists, and two
 * getters map them on reading, keeping their order. A phrase and its translations are matched by
 * their common code.
 */
import { observableRecordOf } from "@/state/observableRecordOf";
import { recordOf } from "@/state/recordOf";
import type { LibraryPhrase, LibraryPhraseTranslation } from "./LibraryPhrase";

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
export class ObservablePublicLibraryVocabulary extends recordOf<{
  phrases: LibraryPhrase[];
  phrase_ts: LibraryPhraseTranslation[];
}>() {
  /**
   * Each read builds new terms, so keep the result if identity matters. A phrase carries no
   * pronunciation, hence null, and a missing def becomes "".
   */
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

  /**
   * The script serves as both text and def: { script: "mèo", phrase_code: "cat" } gives text
   * "mèo", code "cat", def "mèo". The image is empty, since translations carry none.
   */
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
