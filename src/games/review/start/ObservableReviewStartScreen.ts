import { action, type IObservableArray, observable, observableRef } from "mobx";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Where a review is started from, again and again. */
export class ObservableReviewStartScreen extends ObservableScreen {
  /** Undefined: all word books. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;
  /** Nothing is due, and the learner plays on for fun. */
  @observable accessor isPlayNotPoint = false;

  /** @param vocabularyStatus of the terms to review; absent: active and starred ones */
  constructor(
    selectedCategoryNames: readonly string[] | undefined,
    readonly vocabularyStatus?: VocabularyStatus,
  ) {
    super();
    this.selectedCategoryNames = selectedCategoryNames && observable.array([...selectedCategoryNames]);
  }

  /** Playing for fun was chosen for a word book with nothing due: the next one may have due terms. */
  @action setCategories(names: readonly string[] | undefined): void {
    this.selectedCategoryNames = names && observable.array([...names]);
    this.isPlayNotPoint = false;
  }
}
