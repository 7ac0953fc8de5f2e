import type { WordForms } from "../translation/FullTranslation";

/** A word with those derived from it: `groups` leads from each member to the next ones, a tree below `_id`. */
export interface WordFamily {
  _id: string;
  members: string[];
  groups: Record<string, { word: string }[]>;
}

export interface DictionaryDocumentEntry {
  pos?: string;
  /** Whose senses they are: "saw" has those of "see" and its own. */
  headWord?: string;
  senses?: { defs?: { definition?: string; example?: string[] }[] }[];
}

/** What a word is used together with, by word class. */
export interface CollocationGroup {
  pos: string;
  defs: { col: string; example: { ex: string; excontent: string }[] }[];
}

/** Words of the same and of the opposite meaning, by word class. */
export interface ThesaurusEntry {
  /** The word and the sense that is meant: "take ~ profit". */
  nameTab?: string;
  pos: string;
  synonyms: ThesaurusWord[];
  antonyms: ThesaurusWord[];
}

export interface ThesaurusWord {
  word: string;
  /** The further from zero, the closer the match: up to -100 for synonyms, up to 100 for antonyms. */
  popularity?: number;
}

/** All that the dictionaries say of a word, dictionary by dictionary: `us_dict`, `uk_dict` and others. */
export interface DictionaryDocument extends WordForms {
  /** The head word, which can be another form of the text that was looked up. */
  _id: string;
  dict?: Record<string, DictionaryDocumentEntry[] | undefined>;
  /** The key of its word family. */
  wfamily?: string;
  families?: WordFamily | null;
  image?: string;
  /** From 1, words that everybody meets every day, to 5, rare ones. */
  level?: number;
  collocations?: CollocationGroup[];
  thesaurus?: ThesaurusEntry[];
}
