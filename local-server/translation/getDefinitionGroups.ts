import { groupMeanings, type Word } from "../dictionary/findWord";

/** The English definitions, as a translation carries them. */
export const getDefinitionGroups = (words: Word[]) =>
  groupMeanings(words).map(({ headWord, kind, meanings }) => ({
    type: kind,
    headWord,
    definitions: meanings.map(({ definition, examples }) => ({ definition, example: examples[0] ?? "" })),
  }));
