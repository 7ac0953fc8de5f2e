import { ObservableDictionaryState } from "../documents/ObservableDictionaryState";
import { ObservableFamilyState } from "../documents/ObservableFamilyState";
import { ObservableTranslateScreen } from "./ObservableTranslateScreen";

/** A translation with all that the dictionary says of the text. */
export class ObservableTranslateLightBox extends ObservableTranslateScreen {
  readonly dictionaryState = new ObservableDictionaryState();
  readonly familyState = new ObservableFamilyState();
}
