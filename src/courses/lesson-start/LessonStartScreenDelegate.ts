import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { LessonPlayDelegate } from "../lesson/LessonPlayDelegate";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { ObservableCourseReview } from "../review/ObservableCourseReview";

export class ObservableLessonStartScreen extends ObservableScreen {
  readonly observableCourseReview = new ObservableCourseReview();
}

/** Stands between choosing a lesson and playing it. */
export class LessonStartScreenDelegate {
  constructor(
    readonly play: LessonPlayDelegate,
    private readonly reviewDelegate: Pick<CourseReviewDelegate, "loadCourseReviewById">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** The learner should know beforehand that a lesson brings no points, as it is not due for review yet. */
  readonly start = (): void => {
    const { courseId, unitId, unitDetail } = this.play.params;
    if (courseId === undefined || unitId === undefined) return;
    const callbacks = { onGetting() {}, onSuccess() {} };
    this.reviewDelegate.loadCourseReviewById(
      String(courseId),
      String(unitId),
      String(unitDetail.id),
      callbacks,
    );
  };

  readonly showWords = (): void => {
    const { params, goToNextLesson } = this.play;
    this.navigatorDelegate.push(ScreenName.LESSON_SCREEN, {
      ...params,
      // The next lesson takes the place of this screen as well.
      nextLesson: params.nextLesson && goToNextLesson,
      isResetToRoot: false,
    });
  };
}
