/*
 * Answers the GraphQL queries about words. Definitions are built from the words that a spelling
 * can be, while documents and families come ready from their own modules and are only given a
 * picture or a fallback.
 */
import type { ContentPart } from "../content/ContentPart";
import { findPictureOf } from "../pictures/pictures";
import { findWords, type Word } from "./findWord";
import { getFrequencyLevel } from "./frequency";
import { getDocument } from "./getDocument";
import { getPronunciations } from "./pronunciation";
import { getWordFamily } from "./wordFamily";

export const dictionaryContent: ContentPart = {
  types: `
    type Def { _id: String pronunciation: String definition: String example: String audio: String
      POS: String orthography: String level: Int }
    extend type Query {
      topDef(id: String!, orth: String): [Def]
      tts(text: String!): String
      dictionary(text: String!): JSON
      wordFamily(key: String!): JSON
    }
  `,
  queries: {
    // The id may be a word or the id of one meaning, which needs orth to say where to look:
    // "word-saw-1" with "saw" picks that meaning. If none fits, the first definition is given.
    topDef: ({ id, orth }: { id: string; orth?: string | null }) => {
      const definitions = getDefinitions(orth || id);
      const chosen = definitions.filter(({ _id }) => _id === id);
      return chosen.length > 0 ? chosen : definitions.slice(0, 1);
    },
    // The phone speaks itself.
    tts: () => null,
    // The picture is sought by the head word, so "went" gets that of "go".
    dictionary: ({ text }: { text: string }, { origin }) => {
      const document = getDocument(text);
      if (!document) return null;
      const image = findPictureOf(document._id, origin);
      return { ...document, ...(image && { image }) };
    },
    wordFamily: ({ key }: { key: string }) => getWordFamily(key.trim()) ?? {},
  },
};

function getDefinitions(text: string) {
  return findWords(text).flatMap(toDefinitions);
}

/**
 * Pronunciation and level belong to the word, so all its meanings share them.
 */
function toDefinitions(word: Word) {
  const [pronunciation = ""] = getPronunciations(word.text);
  const level = getFrequencyLevel(word.text);
  return word.meanings.map(({ id, kind, definition, examples }) => ({
    _id: id,
    pronunciation,
    definition,
    example: examples[0] ?? "",
    audio: "",
    POS: kind,
    orthography: word.text,
    level,
  }));
}
