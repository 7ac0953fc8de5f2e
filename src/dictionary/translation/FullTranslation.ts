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
  /** A group is one meaning, the usual one first. Each translation comes with the words that it translates back to. */
  translations?: (Group & {
    /** Of the head word: "live" is said in one way as a verb, and in another as an adjective. */
    pronunciation?: string;
    /** The meaning in the language of the text. */
    definition?: string;
    example?: string;
    exampleTranslation?: string;
    /** What speaks for this meaning where a sentence holds the word, the strongest first. */
    signs?: string[];
    translations?: [word: string, backTranslations?: string[]][];
  })[];
  /** The phrases of the dictionary that the word is a part of: "take off" and "take care of" for "take". */
  phrases?: string[];
}
