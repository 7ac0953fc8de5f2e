/*
 * Turns the library's answer for one word book into its observable detail, with absent tags and
 * phrases as empty lists and translations picked by language code.
 */
import { getPhraseTsByLang } from "./getPhraseTsByLang";
import { type LibrarySetAnswer, ObservablePublicLibrarySetDetail } from "./ObservablePublicLibrarySetDetail";

export const convertToObservablePublicLibrarySetDetail = (
  { tags, phrases, phrase_ts, ...set }: LibrarySetAnswer,
  ...languageCodes: (string | null | undefined)[]
): ObservablePublicLibrarySetDetail =>
  new ObservablePublicLibrarySetDetail({
    ...set,
    tags: tags ?? [],
    phrases: phrases ?? [],
    phrase_ts: getPhraseTsByLang(languageCodes, phrase_ts),
  });
