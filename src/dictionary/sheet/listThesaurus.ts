import type { DictionaryDocument, ThesaurusEntry } from "../documents/DictionaryDocument";
import type { ObservableTranslateFull } from "../translate/ObservableTranslateFull";

/** The translator knows a few words of the same meaning where the dictionary has none. */
export function listThesaurus(
  document: DictionaryDocument | null,
  translates: ObservableTranslateFull | null,
): ThesaurusEntry[] {
  const entries = (document?.thesaurus ?? []).filter(
    ({ synonyms, antonyms }) => synonyms.length + antonyms.length > 0,
  );
  const synonyms = (translates?.source.synonyms ?? []).map((word) => ({ word }));
  if (entries.length > 0 || synonyms.length === 0) return entries;
  return [{ pos: "", synonyms, antonyms: [] }];
}
