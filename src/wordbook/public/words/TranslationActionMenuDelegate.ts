/*
 * Opens the inherited menu for a translation, handing over a saved term and report lines.
 */
import { TranslationConverter } from "@/state/terms/TranslationConverter";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { FoundWordMenuDelegate } from "./FoundWordMenuDelegate";

const converter = new TranslationConverter();

export class TranslationActionMenuDelegate extends FoundWordMenuDelegate {
  /**
   * Bound as an arrow property, so it can serve directly as a callback.
   */
  readonly show = (translation: ObservableTranslation): void =>
    this.showMenu("TRANSLATION_ACTION_MENU", converter.convertToVocabulary(translation), [
      `Term: ${translation.sourceText}`,
      `Meaning: ${translation.translatedText}`,
      `Translated by: ${translation.translatedBy}`,
    ]);
}
