import { ActionType } from "@/core/actions/ActionType";
import { StoreReducer } from "@/core/stores/StoreReducer";
import { mergeList } from "@/core/utils/mergeList";
import { ObservableGoCategory } from "../video/ObservableGoCategory";
import { ObservableGoCourse } from "../video/ObservableGoCourse";
import type { ObservableCategoryStore } from "./ObservableCategoryStore";

type GoCategoryRecord = ConstructorParameters<typeof ObservableGoCategory>[0];
type GoCourseRecord = ConstructorParameters<typeof ObservableGoCourse>[0];

export class CategoryStoreReducer extends StoreReducer {
  constructor(private readonly categoryStore: ObservableCategoryStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.GO_CATEGORY__FETCH_SUCCEEDED]: ({ categoryList }: { categoryList: GoCategoryRecord[] }) => {
      this.categoryStore.allCategoryList = mergeList(
        null,
        categoryList.map((category) => [category.id, new ObservableGoCategory(category)]),
      );
    },
    [ActionType.GO_COURSE__FEATURE_FETCH_SUCCEEDED]: ({ data }: { data: GoCourseRecord[] }) => {
      this.categoryStore.featureCourse = mergeList(
        null,
        data.map((course) => [course.courseID, new ObservableGoCourse(course)]),
      );
    },
  };
}
