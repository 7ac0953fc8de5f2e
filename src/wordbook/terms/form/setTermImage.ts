import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { rewriteText } from "./rewriteText";

const parser = new VocabularyExtraFieldParser();

/** The text of a term with this picture in place of the one before. */
export function setTermImage(vocabularyText: string, address: string): string {
  const { vocabularyTerm, extraFields } = parser.parse(vocabularyText);
  return rewriteText(vocabularyTerm, VocabularyExtraFieldDetails, vocabularyText, {
    ...extraFields,
    image: [[address]],
  });
}
