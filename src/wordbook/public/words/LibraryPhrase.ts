interface Spoken {
  /** Recordings in a female and in a male voice. */
  audio_f?: string | null;
  audio_m?: string | null;
  created_at?: string;
  updated_at?: string;
}

/** A term of the public library in the language that it was written for. */
export interface LibraryPhrase extends Spoken {
  id: string | number;
  text: string;
  /** Names the phrase in all languages. */
  code: string;
  image?: string | null;
  original_lang: string;
  def?: string | null;
}

/** The same phrase in another language. */
export interface LibraryPhraseTranslation extends Spoken {
  id: string | number;
  script: string;
  phrase_code: string;
  pronun?: string | null;
  lang: string;
}

/** The translations by language code. */
export type LibraryPhraseTranslations = Readonly<Record<string, readonly LibraryPhraseTranslation[]>>;
