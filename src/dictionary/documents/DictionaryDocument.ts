/** A word with those derived from it: `groups` leads from each member to the next ones, a tree below `_id`. */
export interface WordFamily {
  _id: string;
  members: string[];
  groups: Record<string, { word: string }[]>;
}

export interface DictionaryDocumentEntry {
  pos?: string;
  senses?: { defs?: { definition?: string; example?: string[] }[] }[];
}

/** All that the dictionaries say of a word, dictionary by dictionary: `us_dict`, `uk_dict` and others. */
export interface DictionaryDocument {
  /** The head word, which can be another form of the text that was looked up. */
  _id: string;
  dict?: Record<string, DictionaryDocumentEntry[] | undefined>;
  /** The key of its word family. */
  wfamily?: string;
  families?: WordFamily | null;
  image?: string;
}
