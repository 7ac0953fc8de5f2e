import { type IObservableValue, observable } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import type { FormTab } from "./VocabularyFormTopBar";

export class ObservableAddEditVocabularyScreen extends ObservableScreen {
  readonly currentTab: IObservableValue<FormTab> = observable.box<FormTab>("Editor");
  readonly vocabularyFormState: ObservableVocabularyFormState;

  constructor(componentId: string, screenName: ScreenName, vocabulary?: SavedTerm) {
    super(componentId, screenName);
    this.vocabularyFormState = new ObservableVocabularyFormState(vocabulary);
  }
}
