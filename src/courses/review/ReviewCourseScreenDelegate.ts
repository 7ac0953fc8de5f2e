/*
 * Keeps the state of the course review screen and runs its actions. A refresh goes through
 * `CourseReviewDelegate`, which shares the model's `observableCourseReview`, and the due lessons
 * are derived from the terms found there. Opening a lesson is passed on to `openLessonReview`, and
 * going back resets the navigation to its root.
 */
import { observable, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { CourseReviewDelegate, ObservableCourseReview } from "./CourseReviewDelegate";
import { findReviewedLessons, type ReviewedLesson } from "./findReviewedLessons";
import { openLessonReview } from "./openLessonReview";

/** The course is the one that was open when the screen was built. */
export class ObservableReviewCourseScreen extends ObservableScreen {
  readonly courseDetail: ObservableNewCourse | undefined;
  readonly units: readonly ObservableUnitCourse[];
  readonly observableCourseReview = new ObservableCourseReview();
  @observable accessor fetchState = ActivityState.ACTIVE;

  constructor({ courseDetail, units }: ObservableCourseStore) {
    super();
    this.courseDetail = courseDetail;
    this.units = units;
  }

  /**
   * Derived on each read from the current review terms, so there is no second list to keep in step
   * with them.
   */
  get dueLessons(): ReviewedLesson[] {
    const { reviewVocabularyListArray } = this.observableCourseReview;
    return findReviewedLessons(reviewVocabularyListArray, this.courseDetail?._id, this.units);
  }
}

/** Lists the lessons of a course that are due for review, and opens them. */
export class ReviewCourseScreenDelegate {
  private readonly reviews: CourseReviewDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableReviewCourseScreen>) {
    // Both sides must hold the same review state, since `dueLessons` reads what this delegate
    // loads.
    this.reviews = new CourseReviewDelegate(screen, screen.observableScreen.observableCourseReview);
  }

  /** A lesson that was reviewed meanwhile is no longer listed. */
  readonly refresh = async (): Promise<void> => {
    // Without an open course there is nothing to fetch. INACTIVE then ends the wait, and the
    // screen shows that nothing is due.
    const { courseDetail } = this.screen.observableScreen;
    if (!courseDetail) {
      this.setState(ActivityState.INACTIVE);
      return;
    }
    this.setState(ActivityState.ACTIVE);
    try {
      await this.reviews.loadDueLesson(String(courseDetail._id));
      this.setState(ActivityState.INACTIVE);
    } catch {
      // The failure ends here as a state and the promise still resolves, so callers such as
      // `onAppear` need not catch it.
      this.setState(ActivityState.ERROR);
    }
  };

  readonly review = (lesson: ReviewedLesson): void => openLessonReview(lesson, this.screen);

  readonly back = (): void => this.screen.navigatorDelegate.resetToRoot();

  private setState(state: ActivityState): void {
    // The state also changes after an `await`, where an enclosing MobX action would no longer
    // apply, so each change gets its own.
    runInAction(() => {
      this.screen.observableScreen.fetchState = state;
    });
  }
}
