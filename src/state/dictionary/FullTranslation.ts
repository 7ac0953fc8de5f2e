/** A translation as the translator answers it; a text it does not know gives an empty record. */
export interface FullTranslation {
  text?: string;
  isCorrect?: boolean;
  source?: {
    _id?: string;
    pronunciation?: string[];
    pronunciationSound?: string;
    synonyms?: string[];
    originalResult?: string;
    definitions?: { type: string; definitions?: { definition?: string; example?: string }[] }[];
    examples?: { text?: string }[];
  };
  /** Each translation with the words that it translates back to. */
  translations?: { type: string; translations?: [word: string, backTranslations?: string[]][] }[];
}
