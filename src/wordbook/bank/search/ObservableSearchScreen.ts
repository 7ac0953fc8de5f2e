/*
 * Holds the state of the search screen: the input follows each keystroke, while the searched text
 * changes only when a search begins, so comparing them shows whether a new search is due.
 */
import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyListState } from "../terms/ObservableVocabularyListState";

export class ObservableSearchScreen extends ObservableScreen {
  readonly vocabularyListState = new ObservableVocabularyListState();
  @observable accessor searchInput = "";
  /** Of the list that is shown. */
  @observable accessor searchedText = "";

  constructor(
    componentId: string,
    readonly isClipbank = false,
  ) {
    super(componentId, ScreenName.SEARCH_SCREEN);
  }
}
