import { readFieldValues, writeFieldValues } from "@/database/extra-fields/fieldValues";
import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

const parser = new VocabularyExtraFieldParser();

/** The text of a term with this picture in place of the one before. */
export function setTermImage(vocabularyText: string, address: string): string {
  const { vocabularyTerm, extraFields } = parser.parse(vocabularyText);
  const values = readFieldValues(vocabularyText, VocabularyExtraFieldDetails, extraFields);
  values.image[0] = address;
  return writeFieldValues(vocabularyTerm, VocabularyExtraFieldDetails, values);
}
