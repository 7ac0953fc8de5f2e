/*
 * Asks for the categories only when the store has none, and reports through callbacks. With a
 * filled store `done` runs before the call returns, otherwise after the request.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";

/** Makes sure that the category store holds the categories of the catalogue. */
export class GoCategoryDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly categoryStore: Pick<ObservableCategoryStore, "allCategoryList">,
  ) {}

  fetchAllCategory(done?: () => void, failed?: () => void): void {
    if (this.categoryStore.allCategoryList) {
      done?.();
      return;
    }
    // Both handlers go to one `then`, so `failed` answers for the request and not for an error
    // thrown inside `done`.
    this.eventBus.request(ActionType.GO_CATEGORY__FETCH).then(
      () => done?.(),
      () => failed?.(),
    );
  }
}
