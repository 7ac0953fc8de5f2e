import { computed, type ObservableMap, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";

/** A list of the learner's terms, as one screen shows it. */
export class ObservableVocabularyListState {
  /** By id, in the order of the list. Null until the first page is there. */
  @observableRef accessor vocabularyList: ObservableMap<string, ObservableVocabulary> | null = null;
  @observable accessor noMore = false;
  /** Of all terms, not only those listed so far. */
  @observable accessor totalCount = 0;
  readonly fetchState = observable.box(ActivityState.INACTIVE);
  readonly isRefreshing = observable.box(false);
  readonly isSelectionModeOn = observable.box(false);
  readonly shouldShowRefreshNotice = observable.box(false);

  @computed get terms(): readonly ObservableVocabulary[] {
    return [...(this.vocabularyList?.values() ?? [])];
  }

  @computed get selectedVocabularyIds(): readonly string[] {
    return this.terms.filter(({ isSelected }) => isSelected.get()).map(({ vocabularyId }) => vocabularyId);
  }

  get numOfVocabularySelected(): number {
    return this.selectedVocabularyIds.length;
  }
}
