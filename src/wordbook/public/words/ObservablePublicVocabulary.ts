import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { type PublicVocabulary, PublicVocabularyConverter } from "@/state/terms/PublicVocabularyConverter";
import { type Attribution, getAttributions } from "../../terms/dictionary/getAttributions";

const converter = new PublicVocabularyConverter();

/** A term of the public library. It is drawn and read aloud like one of the learner's own. */
export class ObservablePublicVocabulary extends ObservableVocabulary {
  constructor(
    readonly publicVocabulary: PublicVocabulary,
    /** What the library says of a phrase, in English and in the learner's language. An entry has only its definitions. */
    readonly explanations?: { definitionEn?: string; translation?: string },
  ) {
    super(converter.convertToVocabulary(publicVocabulary));
  }

  get attributions(): Attribution[] {
    return getAttributions(this.publicVocabulary.sources ?? [], this.vocabularyTerm);
  }
}
