import { runInAction } from "mobx";
import type { ObservableDictionaryDefinition } from "@/state/dictionary/ObservableDictionaryEntry";
import type { PickedDefinition } from "../form/VocabularyFormDelegate";
import type { DictionaryEntryDelegate } from "./DictionaryEntryDelegate";
import type { ObservableDictionaryPickerScreen } from "./ObservableDictionaryPickerScreen";
import type { ObservableTranslation } from "./ObservableTranslationListState";
import type { TranslationListDelegate } from "./TranslationListDelegate";

const TRANSLATOR = "google";

export class DictionaryPickerScreenDelegate {
  constructor(
    private readonly model: ObservableDictionaryPickerScreen,
    private readonly dictionaryEntryDelegate: DictionaryEntryDelegate,
    private readonly translationListDelegate: TranslationListDelegate,
    private readonly onPick: (picked: PickedDefinition) => void,
  ) {}

  readonly fetchDictionaryEntry = (): Promise<void> =>
    this.dictionaryEntryDelegate.fetchDictionaryEntry(this.model.currentTerm);
  readonly clearDictionaryEntry = (): void => this.dictionaryEntryDelegate.clearDictionaryEntry();
  readonly canTranslate = (): boolean => this.translationListDelegate.canTranslate();
  readonly translate = (): Promise<void> =>
    this.translationListDelegate.translate(this.model.currentTerm, TRANSLATOR);
  readonly clearTranslations = (): void => this.translationListDelegate.clearTranslations();

  readonly onPickDictionaryDefinition = (definition: ObservableDictionaryDefinition): void => {
    const { meaning, wordClasses, source } = definition;
    this.pick(definition, { meaning, wordClasses, source });
  };

  readonly onPickTranslation = (translation: ObservableTranslation): void => {
    const { translatedText, translatedBy } = translation;
    this.pick(translation, { meaning: translatedText, wordClasses: [], source: translatedBy });
  };

  private pick(row: { isAdded: boolean }, picked: PickedDefinition): void {
    if (row.isAdded) return;
    runInAction(() => {
      row.isAdded = true;
    });
    this.onPick(picked);
  }
}
