/*
 * Holds what the search screen shows: the text being typed, the text last searched, and the state
 * of the resulting list.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyListState } from "../terms/ObservableVocabularyListState";

export class ObservableSearchScreen extends ObservableScreen {
  readonly vocabularyListState = new ObservableVocabularyListState();
  @observable accessor searchInput = "";
  /** Of the list that is shown. */
  @observable accessor searchedText = "";

  constructor(readonly isClipBank = false) {
    super();
  }
}
