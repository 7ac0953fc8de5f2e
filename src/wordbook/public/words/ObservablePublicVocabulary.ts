import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { type PublicVocabulary, PublicVocabularyConverter } from "@/state/terms/PublicVocabularyConverter";

const converter = new PublicVocabularyConverter();

/** A term of the public library. It is drawn and read aloud like one of the learner's own. */
export class ObservablePublicVocabulary extends ObservableVocabulary {
  constructor(readonly publicVocabulary: PublicVocabulary) {
    super(converter.convertToVocabulary(publicVocabulary));
  }
}
