import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";

/** A list of courses that grows page by page. */
export class ObservableNewCourseListState {
  /** By id; nothing before the first page has come. */
  @observableRef accessor courseList: ReadonlyMap<string, ObservableNewCourse> | undefined;
  /** What the courses can be narrowed by. */
  @observableRef accessor tags: readonly string[] = [];
  @observable accessor noMore = false;
  /** How many courses there are on all pages. */
  @observable accessor totalCount = 0;
  @observable accessor fetchState = ActivityState.INACTIVE;
  /** What the learner is studying, the latest first. */
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];

  /** @param excludedId a course that is not offered */
  constructor(readonly excludedId?: string) {}

  @computed get courseListArray(): readonly ObservableNewCourse[] {
    const courses = [...(this.courseList?.values() ?? [])];
    return courses.filter(({ _id }) => String(_id) !== this.excludedId);
  }
}
