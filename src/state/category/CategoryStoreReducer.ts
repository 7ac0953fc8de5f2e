/*
 * Applies actions about synchronisation, chosen sets and the content service to two stores. Each
 * handler takes the payload of one action type. Most write to the category store, while the one
 * for a chosen set saves to the global variable store.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import { mergeList } from "@/core/utils/mergeList";
import { ObservableGoCategory } from "../video/ObservableGoCategory";
import { ObservableGoCourse } from "../video/ObservableGoCourse";
import type { ObservableCategoryStore } from "./ObservableCategoryStore";

export class CategoryStoreReducer extends StoreReducer {
  constructor(
    private readonly categoryStore: ObservableCategoryStore,
    private readonly globalVarStore: ObservableGlobalVarStore,
  ) {
    super();
  }

  protected override readonly handlers: Handlers = {
    // On a new device the old markers come after the first listing.
    [ActionType.SYNC__SYNC_COMPLETED]: ({ needUpdateMyLibraryScreen }) => {
      if (needUpdateMyLibraryScreen) this.categoryStore.isFormatted = false;
    },
    [ActionType.SET__SELECT]: ({ setId }) => {
      const { justChosenIn } = this.globalVarStore.dataStorage;
      // With `justChosenIn` at "a", selecting "b" clears it, but selecting "a" again keeps it.
      // When it is undefined already, nothing is saved.
      if (justChosenIn !== undefined && justChosenIn !== setId)
        this.globalVarStore.save({ justChosenIn: undefined });
    },
    [ActionType.GO_CATEGORY__FETCH_SUCCEEDED]: ({ categoryList }) => {
      // The store holds this map by reference, so assigning a new one is what makes `categoryList`
      // compute again.
      this.categoryStore.allCategoryList = mergeList(
        null,
        categoryList.map((category) => [category.id, new ObservableGoCategory(category)]),
      );
    },
    // Keyed by `courseID`, not by `id` as the categories are.
    [ActionType.GO_COURSE__FEATURE_FETCH_SUCCEEDED]: ({ data }) => {
      this.categoryStore.featureCourse = mergeList(
        null,
        data.map((course) => [course.courseID, new ObservableGoCourse(course)]),
      );
    },
  };
}
