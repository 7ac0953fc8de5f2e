import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";

interface Screen {
  eventBus: EventBus;
  rootStore: { categoryStore: Pick<ObservableCategoryStore, "allCategoryList"> };
}

/** Makes sure that the category store holds the categories of the catalogue. */
export async function fetchCategories({ eventBus, rootStore }: Screen): Promise<void> {
  if (!rootStore.categoryStore.allCategoryList) await eventBus.request(ActionType.GO_CATEGORY__FETCH);
}
