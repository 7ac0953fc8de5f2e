/*
 * Holds the state for leafing through a list of terms: the list, the shown term and its index.
 * Term and index are stored separately, so whoever moves on has to set both. The computed flags
 * follow from the index and the length of the list.
 */
import { computed, observable, observableRef } from "mobx";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableVocabularyListState } from "../../categories/terms/ObservableVocabularyListState";

export class ObservableTermDetailScreen extends ObservableScreen {
  /** The term that is shown. */
  @observableRef accessor vocabulary: ObservableVocabulary;
  /** Its place in the list. */
  @observable accessor indexVocabulary: number;
  /** The terms to leaf through. */
  readonly vocabularyListState = new ObservableVocabularyListState();

  constructor(
    vocabulary: ObservableVocabulary,
    vocabularyList: readonly ObservableVocabulary[],
    index: number,
  ) {
    super();
    this.vocabulary = vocabulary;
    this.indexVocabulary = index;
    this.vocabularyListState.show(vocabularyList);
  }

  @computed get hasPrevious(): boolean {
    return this.indexVocabulary > 0;
  }

  /**
   * With three terms, index 1 gives true and index 2 false. An empty list gives false too, as 0 is
   * not below -1.
   */
  @computed get hasNext(): boolean {
    return this.indexVocabulary < this.vocabularyListState.terms.length - 1;
  }
}
