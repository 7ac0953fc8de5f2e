/*
 * Holds what the course review screen shows: the course with its units, the review state and the
 * state of the fetch. The list of due lessons is not stored but derived from the review terms, so
 * replacing those terms is enough to change it.
 */
import { observable } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { findReviewedLessons, type ReviewedLesson } from "./findReviewedLessons";
import { ObservableCourseReview } from "./ObservableCourseReview";

/** The course is the one that was open when the screen was built. */
export class ObservableReviewCourseScreen extends ObservableScreen {
  readonly courseDetail: ObservableNewCourse | undefined;
  readonly units: readonly ObservableUnitCourse[];
  readonly observableCourseReview = new ObservableCourseReview();
  /**
   * Starts as ACTIVE, so an empty list is not taken for a finished load before the first fetch has
   * ended.
   */
  @observable accessor fetchState = ActivityState.ACTIVE;

  constructor({ courseDetail, units }: ObservableCourseStore) {
    super();
    this.courseDetail = courseDetail;
    this.units = units;
  }

  /**
   * Matches the terms against the lessons anew on each read. Without an open course no lesson
   * matches and the list is empty.
   */
  get dueLessons(): ReviewedLesson[] {
    const { reviewVocabularyListArray } = this.observableCourseReview;
    return findReviewedLessons(reviewVocabularyListArray, this.courseDetail?._id, this.units);
  }
}
