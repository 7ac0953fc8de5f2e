import { observable, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CourseReviewDelegate } from "./CourseReviewDelegate";
import { findReviewedLessons, type ReviewedLesson } from "./findReviewedLessons";
import { ObservableCourseReview } from "./ObservableCourseReview";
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

  get dueLessons(): ReviewedLesson[] {
    const { reviewVocabularyListArray } = this.observableCourseReview;
    return findReviewedLessons(reviewVocabularyListArray, this.courseDetail?._id, this.units);
  }
}

/** Lists the lessons of a course that are due for review, and opens them. */
export class ReviewCourseScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableReviewCourseScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly courseReviewDelegate: Pick<CourseReviewDelegate, "loadDueLesson">,
    private readonly courseStore: ObservableCourseStore,
  ) {}

  /** A lesson that was reviewed meanwhile is no longer listed. */
  readonly refresh = (): void => {
    const { courseDetail } = this.observableScreen;
    if (!courseDetail) {
      this.setState(ActivityState.INACTIVE);
      return;
    }
    this.courseReviewDelegate.loadDueLesson(String(courseDetail._id), {
      onFetching: () => this.setState(ActivityState.ACTIVE),
      onFetchSucceeded: () => this.setState(ActivityState.INACTIVE),
      onFetchFailed: () => this.setState(ActivityState.ERROR),
    });
  };

  readonly review = (lesson: ReviewedLesson): void =>
    openLessonReview(lesson, this.eventBus, this.courseStore, this.navigatorDelegate, {});

  readonly back = (): void => this.navigatorDelegate.resetToRoot();

  private setState(state: ActivityState): void {
    runInAction(() => {
      this.observableScreen.fetchState = state;
    });
  }
}
