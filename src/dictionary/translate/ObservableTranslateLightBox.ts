import { observable } from "mobx";
import { ObservableDictionaryState } from "../documents/ObservableDictionaryState";
import { ObservableFamilyState } from "../documents/ObservableFamilyState";
import { ObservableTranslateScreen } from "./ObservableTranslateScreen";

/** A translation with all that the dictionary says of the text. */
export class ObservableTranslateLightBox extends ObservableTranslateScreen {
  /** What the result is about, while the search field may hold something else already. */
  @observable accessor searchedText = "";
  readonly dictionaryState = new ObservableDictionaryState();
  readonly familyState = new ObservableFamilyState();
}
