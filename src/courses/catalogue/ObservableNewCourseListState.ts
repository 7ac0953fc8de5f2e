import { computed, observableRef } from "mobx";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { PagedList } from "@/ui-framework/lists/PagedList";

/** A list of courses that grows page by page. */
export class ObservableNewCourseListState extends PagedList<ObservableNewCourse> {
  /** What the courses can be narrowed by. */
  @observableRef accessor tags: readonly string[] = [];
  /** What the learner is studying, the latest first. */
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];

  /** @param excludedId a course that is not offered */
  constructor(readonly excludedId?: string) {
    super(({ _id }) => String(_id));
  }

  /** By id. */
  get courseList() {
    return this.byKey;
  }

  @computed get courseListArray(): readonly ObservableNewCourse[] {
    return (this.items ?? []).filter(({ _id }) => String(_id) !== this.excludedId);
  }
}
