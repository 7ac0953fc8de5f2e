/*
 * Holds the state of a screen that adds or edits a term: the chosen tab, and the form, which is
 * filled from the given term or starts empty with a new id.
 */
import { type IObservableValue, observable } from "mobx";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

export type FormTab = "Editor" | "Preview";

export class ObservableAddEditVocabularyScreen extends ObservableScreen {
  readonly currentTab: IObservableValue<FormTab> = observable.box<FormTab>("Editor");
  readonly vocabularyFormState: ObservableVocabularyFormState;

  constructor(vocabulary?: SavedTerm) {
    super();
    this.vocabularyFormState = new ObservableVocabularyFormState(vocabulary);
  }
}
