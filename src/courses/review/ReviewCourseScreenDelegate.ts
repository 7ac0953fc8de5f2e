import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { CourseReviewDelegate } from "./CourseReviewDelegate";
import type { ReviewedLesson } from "./findReviewedLessons";
import type { ObservableReviewCourseScreen } from "./ObservableReviewCourseScreen";
import { openLessonReview } from "./openLessonReview";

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
