import { recordOf } from "../recordOf";
import type { LibraryPhrase, LibraryPhraseTranslation, LibraryPhraseTranslations } from "./LibraryPhrase";

/** A word book of the public library, as lists of them carry it. */
export interface LibrarySet {
  id: string | number;
  name: string;
  desc: string;
  code: string;
  source: string;
  image?: string | null;
  created_by?: string | null;
  updated_by?: string | null;
  created_at?: string;
  updated_at?: string;
  tag?: string | null;
  order?: number | null;
  phraseCount?: number | null;
}

/** The same with its content, as the library answers it. */
export interface LibrarySetAnswer extends LibrarySet {
  tags?: string[] | null;
  phrases?: LibraryPhrase[] | null;
  phrase_ts?: LibraryPhraseTranslations | null;
}

export class ObservablePublicLibrarySetDetail extends recordOf<
  LibrarySet & { tags: string[]; phrases: LibraryPhrase[]; phrase_ts: LibraryPhraseTranslation[] }
>() {}
