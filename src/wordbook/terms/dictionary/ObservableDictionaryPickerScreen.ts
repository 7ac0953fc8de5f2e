import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableDictionaryEntryState } from "@/state/dictionary/ObservableDictionaryEntryState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslationListState } from "./ObservableTranslationListState";

export class ObservableDictionaryPickerScreen extends ObservableScreen {
  readonly dictionaryEntryState = new ObservableDictionaryEntryState();
  readonly translationListState = new ObservableTranslationListState();

  constructor(
    componentId: string,
    readonly currentTerm: string,
  ) {
    super(componentId, ScreenName.DICTIONARY_PICKER_SCREEN);
  }
}
