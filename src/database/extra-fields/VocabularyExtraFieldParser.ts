/*
 * Splits a term's text into its plain part and its fields with the inherited split, then judges by
 * the plain part alone whether the term is a phrase.
 */
import { get } from "@/core/config/remoteSettings";
import { ExtraFieldParser, type ExtraFields } from "./ExtraFieldParser";
import { VocabularyExtraFieldDetails, type VocabularyExtraFieldKey } from "./VocabularyExtraFieldDetails";

const DEFAULT_PHRASE_LENGTH = 50;

export class VocabularyExtraFieldParser extends ExtraFieldParser<VocabularyExtraFieldKey> {
  constructor() {
    super(VocabularyExtraFieldDetails);
  }

  parse(
    vocabularyText: string,
    keepAsIs = false,
  ): { vocabularyTerm: string; isPhrase: boolean; extraFields: ExtraFields<VocabularyExtraFieldKey> } {
    const { plainText, extraFields } = this.split(vocabularyText, keepAsIs);
    // A setting of 0 counts as unset under ||, so 50 applies.
    return {
      vocabularyTerm: plainText,
      isPhrase: plainText.length >= (get("lenToPhrase") || DEFAULT_PHRASE_LENGTH),
      extraFields,
    };
  }
}
