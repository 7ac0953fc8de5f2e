/*
 * Switches selection mode and the marks on the terms, both kept in the shared list state. Each
 * method is a MobX action, so observers react once to a whole change.
 */
import { action } from "mobx";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";

/** Marks terms of a list for what is to be done to several. */
export class VocabularySelectionDelegate {
  constructor(private readonly state: ObservableVocabularyListState) {}

  readonly toggleSelection = action((vocabularyId: string): void => {
    const { vocabularyList, isSelectionModeOn } = this.state;
    const isSelected = vocabularyList?.get(vocabularyId)?.isSelected;
    isSelected?.set(!isSelected.get());
    // Unmarking the last term leaves the mode on; `clearSelections` ends it.
    if (vocabularyList) isSelectionModeOn.set(true);
  });

  readonly selectAll = action((): void => {
    for (const { isSelected } of this.state.terms) isSelected.set(true);
  });

  readonly clearSelections = action((): void => {
    this.state.isSelectionModeOn.set(false);
    for (const { isSelected } of this.state.terms) isSelected.set(false);
  });
}
