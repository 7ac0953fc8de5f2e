/*
 * Holds the picker's state and carries out what its rows and buttons ask for. Looking up and
 * translating are left to two delegates, each given its own half of the observable screen, and
 * both work on the term that the picker was opened with. Picks from either half meet in one
 * method, which passes a row's meaning to the opener no more than once.
 */
import { runInAction } from "mobx";
import type { ObservableDictionaryDefinition } from "@/state/dictionary/ObservableDictionaryEntry";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PickedDefinition } from "../form/VocabularyFormDelegate";
import { DictionaryEntryDelegate } from "./DictionaryEntryDelegate";
import { ObservableDictionaryEntryState } from "./ObservableDictionaryEntryState";
import { type ObservableTranslation, ObservableTranslationListState } from "./ObservableTranslationListState";
import { TranslationListDelegate } from "./TranslationListDelegate";

export class ObservableDictionaryPickerScreen extends ObservableScreen {
  readonly dictionaryEntryState = new ObservableDictionaryEntryState();
  readonly translationListState = new ObservableTranslationListState();
}

export interface DictionaryPickerParams {
  /** Without its extra fields. */
  currentTerm: string;
  onPick(picked: PickedDefinition): void;
}

const TRANSLATOR = "google";

export class DictionaryPickerScreenDelegate {
  private readonly dictionaryEntryDelegate: DictionaryEntryDelegate;
  private readonly translationListDelegate: TranslationListDelegate;

  constructor(private readonly screen: OpenScreen<DictionaryPickerParams, ObservableDictionaryPickerScreen>) {
    const { dictionaryEntryState, translationListState } = screen.observableScreen;
    this.dictionaryEntryDelegate = new DictionaryEntryDelegate(screen, dictionaryEntryState);
    this.translationListDelegate = new TranslationListDelegate(screen, translationListState);
  }

  /**
   * These are arrow functions in fields so that the view can hand them to components as plain
   * props.
   */
  readonly fetchDictionaryEntry = (): Promise<void> =>
    this.dictionaryEntryDelegate.fetchDictionaryEntry(this.screen.passedProps.currentTerm);
  readonly clearDictionaryEntry = (): void => this.dictionaryEntryDelegate.clearDictionaryEntry();
  readonly canTranslate = (): boolean => this.translationListDelegate.canTranslate();
  readonly translate = (): Promise<void> =>
    this.translationListDelegate.translate(this.screen.passedProps.currentTerm, TRANSLATOR);
  readonly clearTranslations = (): void => this.translationListDelegate.clearTranslations();

  readonly onPickDictionaryDefinition = (definition: ObservableDictionaryDefinition): void => {
    // Only these three fields leave the picker; the row's isAdded mark stays behind.
    const { meaning, wordClasses, source } = definition;
    this.pick(definition, { meaning, wordClasses, source });
  };

  readonly onPickTranslation = (translation: ObservableTranslation): void => {
    const { translatedText, translatedBy } = translation;
    // A translation knows no word classes, so the list is empty: "house" by "google" becomes the
    // meaning "house" with no classes and the source "google".
    this.pick(translation, { meaning: translatedText, wordClasses: [], source: translatedBy });
  };

  /**
   * The row is marked before the opener is called, so a second press, even during that call,
   * returns early. Nothing here takes the mark away again.
   */
  private pick(row: { isAdded: boolean }, picked: PickedDefinition): void {
    if (row.isAdded) return;
    runInAction(() => {
      row.isAdded = true;
    });
    this.screen.passedProps.onPick(picked);
  }
}
