import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { SavedTerm } from "@/state/terms/SavedTerm";

/** A term of the word book, as look-ups compare it to mark what is saved already. */
export interface WordAdded {
  text: string;
  /** Whole, with their extra fields. */
  definitions: string[];
}

const parser = new VocabularyExtraFieldParser();

export const convertVocabularyToWordAdded = (vocabularyList: readonly SavedTerm[]): WordAdded[] =>
  vocabularyList.map(({ vocabularyText, definitions }) => ({
    text: parser.parse(vocabularyText).vocabularyTerm,
    definitions: getShownDefinitions({ vocabularyText, definitions }).map(({ meaning }) => meaning),
  }));
