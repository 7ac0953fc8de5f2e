import { observableRecordOf } from "@/state/observableRecordOf";

/** A phrase of the library or its translation, in the one shape that the screens show. */
export class ObservablePublicLibraryTerm extends observableRecordOf<{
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
