/*
 * Changes which terms of a list are marked and whether selection mode is on. All marks live in the
 * list state as a map from term id to status, which other delegates of the same list also read and
 * change.
 */
import { action, runInAction } from "mobx";
import { showFailure } from "../menus/showFailure";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";

/** Marks terms of a list for what is to be done to several. */
export class VocabularySelectionDelegate {
  constructor(private readonly state: ObservableVocabularyListState) {}

  readonly toggleSelection = action((vocabularyId: string): void => {
    const { vocabularyList, selection, isSelectionModeOn } = this.state;
    const term = vocabularyList?.get(vocabularyId);
    // `delete` answers false when the term was not marked, and only then is it added.
    if (term && !selection.delete(vocabularyId)) selection.set(vocabularyId, term.vocabularyStatus);
    if (vocabularyList) isSelectionModeOn.set(true);
  });

  /** Also those that the learner has not scrolled to. */
  readonly selectAll = async (): Promise<void> => {
    const { source, selection, isSelectionModeOn } = this.state;
    if (!source) return;
    try {
      const { states } = await source.fetchStates();
      // The learner may have left selection mode during the fetch; a late answer must not bring
      // the marks back.
      if (!isSelectionModeOn.get()) return;
      runInAction(() =>
        selection.replace(states.map((term) => [term.vocabularyId, term.vocabularyStatus] as const)),
      );
    } catch (caught) {
      showFailure(caught);
    }
  };

  readonly clearSelections = action((): void => {
    this.state.isSelectionModeOn.set(false);
    this.state.selection.clear();
  });
}
