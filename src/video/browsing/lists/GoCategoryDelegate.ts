import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";

/** Makes sure that the category store holds the categories of the catalogue. */
export class GoCategoryDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly categoryStore: Pick<ObservableCategoryStore, "allCategoryList">,
  ) {}

  getAllCategory(done?: () => void, failed?: () => void): void {
    if (this.categoryStore.allCategoryList) {
      done?.();
      return;
    }
    this.eventBus.pubsub(
      createAction(ActionType.GO_CATEGORY__FETCH),
      group(
        once(ActionType.GO_CATEGORY__FETCH_SUCCEEDED, () => done?.()),
        once(ActionType.GO_CATEGORY__FETCH_FAILED, () => failed?.()),
      ),
    );
  }
}
