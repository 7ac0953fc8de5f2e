/*
 * Holds the terms to leaf through and the place of the shown one, from which the term is derived,
 * so leafing means changing the index.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";

export class ObservablePublicTermDetailScreen extends ObservableScreen {
  @observable accessor indexVocabulary: number;

  constructor(
    /** The terms to leaf through. */
    readonly vocabularyList: readonly ObservablePublicVocabulary[],
    index: number,
  ) {
    super();
    this.indexVocabulary = index;
  }

  /** The term that is shown. */
  get vocabulary(): ObservablePublicVocabulary | undefined {
    // Undefined for a place outside the list, such as index 3 of 3 terms.
    return this.vocabularyList[this.indexVocabulary];
  }
}
