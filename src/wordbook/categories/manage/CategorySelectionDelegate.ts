/*
 * Changes the selection and the selection mode that live in the shared list state, where views
 * read them. The members are function fields bound to the instance, so they can be passed on as
 * handlers.
 */
import { action, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";

/** Marks books of a list for what is to be done to several. */
export class CategorySelectionDelegate {
  constructor(private readonly state: ObservableCategoryListState) {}

  readonly toggleSelection = action((category: ObservableCategory): void => {
    const { categoryList, selection, isSelectionModeOn, getKey } = this.state;
    const key = getKey(category);
    // `delete` returns true if the book was selected, which leaves it unselected; otherwise it is
    // added. A book that is not in the loaded list is ignored.
    if (categoryList?.has(key) && !selection.delete(key)) selection.set(key, category);
    // The mode stays on even when the last book is unselected; `clearSelections` ends it.
    if (categoryList) isSelectionModeOn.set(true);
  });

  /** Also those that the learner has not scrolled to. */
  readonly selectAll = async (): Promise<void> => {
    const { state } = this;
    // Any state but INACTIVE ends the loop early, and then just the books loaded so far are
    // selected.
    while (!state.noMore && state.fetchState === ActivityState.INACTIVE && state.items)
      await state.fetchMore();
    // The learner may have left selection mode during the loading, and then nothing must be
    // selected. Code after an `await` runs outside any action, hence `runInAction`.
    if (state.isSelectionModeOn.get()) runInAction(() => state.selection.replace(state.categoryList ?? []));
  };

  readonly clearSelections = action((): void => {
    this.state.isSelectionModeOn.set(false);
    this.state.selection.clear();
  });
}
