import { computed, type ObservableMap, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import type { ObservableCategory } from "../terms/ObservableCategory";
import type { ObservableGoCategory } from "../video/ObservableGoCategory";
import type { ObservableGoCourse } from "../video/ObservableGoCourse";

export class ObservableCategoryStore extends ObservableStore {
  /** The categories of videos, by id; null until the content service has answered. */
  @observableRef accessor allCategoryList: ObservableMap<string, ObservableGoCategory> | null = null;
  /** The featured collections of videos, by `courseID`. */
  @observableRef accessor featureCourse: ObservableMap<string, ObservableGoCourse> | null = null;
  /** The learner's word books, by name. */
  @observableRef accessor categories: ObservableMap<string, ObservableCategory> | null = null;
  /** The markers of word books from older versions have been looked for since the sign-in and the last download. */
  isFormatted = false;

  @computed get categoryList(): ObservableGoCategory[] {
    return [...(this.allCategoryList?.values() ?? [])];
  }

  @computed get featureCourseList(): ObservableGoCourse[] {
    return [...(this.featureCourse?.values() ?? [])];
  }

  @computed get bookList(): ObservableCategory[] {
    return [...(this.categories?.values() ?? [])];
  }

  /** What the content service offers is the same for every learner. */
  override reset(): void {
    this.categories?.clear();
    this.isFormatted = false;
  }
}
