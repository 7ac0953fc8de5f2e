import { findWord, groupByKind } from "./findWord";
import { getFrequencyLevel } from "./frequency";
import { getCollocations } from "./getCollocations";
import { getThesaurus } from "./getThesaurus";

/** The dictionary document of a word, as the app's dictionary shows and stores it. */
export function getDocument(text: string) {
  const word = findWord(text);
  if (!word) return undefined;
  return {
    _id: word.text,
    dict: {
      us_dict: groupByKind(word.meanings).map(({ kind, meanings }) => ({
        pos: kind,
        senses: meanings.map(({ definition, examples }) => ({ defs: [{ definition, example: examples }] })),
      })),
    },
    wfamily: word.text,
    level: getFrequencyLevel(word.text),
    collocations: getCollocations(word.text),
    thesaurus: getThesaurus(word.text),
  };
}
