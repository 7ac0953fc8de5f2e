/*
 * Gathers all that the dictionary knows of a text into one document. The definitions come from
 * every word found for it, but the id, forms, level, collocations and thesaurus from the first
 * alone.
 */
import type { DictionaryDocument } from "@/dictionary/documents/DictionaryDocument";
import { findWords, getForms, groupMeanings } from "./findWord";
import { getFrequencyLevel } from "./frequency";
import { getCollocations } from "./getCollocations";
import { getThesaurus } from "./getThesaurus";

/** The dictionary document of a word, as the app's dictionary shows and stores it. */
export function getDocument(text: string): DictionaryDocument | undefined {
  // Filtering comes before the first is picked, so a word without meanings never lends the
  // document its id.
  const words = findWords(text).filter(({ meanings }) => meanings.length > 0);
  const [word] = words;
  if (!word) return undefined;
  return {
    _id: word.text,
    ...getForms(word),
    dict: {
      us_dict: groupMeanings(words).map(({ headWord, kind, meanings }) => ({
        pos: kind,
        headWord,
        senses: meanings.map(({ definition, examples }) => ({ defs: [{ definition, example: examples }] })),
      })),
    },
    wfamily: word.text,
    level: getFrequencyLevel(word.text),
    collocations: getCollocations(word.text),
    thesaurus: getThesaurus(word),
  };
}
