/** The forms of a head word; empty or missing where it has no such form. */
export type WordForms = Partial<
  Record<"word_pl" | "word_third" | "word_past" | "word_done" | "word_ing", string | null>
>;

/** The meanings of one word class. */
interface Group {
  type: string;
  /** Whose meanings they are: "saw" has those of "see" and its own. */
  headWord?: string;
}

/** A translation as the translator answers it; a text it does not know gives an empty record. */
export interface FullTranslation extends WordForms {
  text?: string;
  isCorrect?: boolean;
  source?: {
    /** The head word: "go" for "went". */
    _id?: string;
    pronunciation?: string[];
    pronunciationSound?: string;
    synonyms?: string[];
    originalResult?: string;
    definitions?: (Group & { definitions?: { definition?: string; example?: string }[] })[];
    examples?: { text?: string }[];
  };
  /** Each translation with the words that it translates back to. */
  translations?: (Group & {
    /** What the first of them means in the language of the text, where that is certain. */
    definition?: string;
    translations?: [word: string, backTranslations?: string[]][];
  })[];
}
