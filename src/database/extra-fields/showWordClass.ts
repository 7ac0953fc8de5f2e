import { DefinitionExtraFieldDetails } from "./DefinitionExtraFieldDetails";
import { DefinitionExtraFieldParser } from "./DefinitionExtraFieldParser";
import { readFieldValues, writeFieldValues } from "./fieldValues";

const parser = new DefinitionExtraFieldParser();

/** A meaning with the word class of a dictionary where learners write theirs, and can change it. */
export function showWordClass(meaning: string): string {
  const { plainText, extraFields } = parser.split(meaning);
  const looked = extraFields.pos.flatMap(([value]) => value || []);
  if (looked.length === 0) return meaning;
  const values = readFieldValues(meaning, DefinitionExtraFieldDetails, extraFields);
  const wordClass = values.wordClass.length > 0 ? values.wordClass : looked;
  return writeFieldValues(plainText, DefinitionExtraFieldDetails, { ...values, wordClass, pos: [] });
}
