/*
 * Opens the inherited menu for a word of the library, handing over the word as a saved term and
 * the lines of an error report.
 */
import { PublicVocabularyConverter } from "@/state/terms/PublicVocabularyConverter";
import { FoundWordMenuDelegate } from "./FoundWordMenuDelegate";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

const converter = new PublicVocabularyConverter();

export class PublicVocabularyActionMenuDelegate extends FoundWordMenuDelegate {
  /**
   * An arrow property keeps its `this` when passed on as a callback.
   */
  readonly show = ({ publicVocabulary }: ObservablePublicVocabulary): void =>
    this.showMenu("PUBLIC_VOCABULARY_ACTION_MENU", converter.convertToVocabulary(publicVocabulary), [
      `Term: ${publicVocabulary.vocabularyText}`,
      `Sources: ${publicVocabulary.definitions.map(({ source }) => source).join(", ")}`,
    ]);
}
