import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { LessonParams } from "../lesson/LessonParams";
import { LessonPlayDelegate } from "../lesson/LessonPlayDelegate";
import { CourseReviewDelegate, ObservableCourseReview } from "../review/CourseReviewDelegate";

export class ObservableLessonStartScreen extends ObservableScreen {
  readonly observableCourseReview = new ObservableCourseReview();
}

/** Stands between choosing a lesson and playing it. */
export class LessonStartScreenDelegate {
  readonly play: LessonPlayDelegate;

  constructor(private readonly screen: OpenScreen<LessonParams, ObservableLessonStartScreen>) {
    this.play = new LessonPlayDelegate(screen);
  }

  /** The learner should know beforehand that a lesson brings no points, as it is not due for review yet. */
  readonly start = (): void => {
    const { courseId, unitId, unitDetail } = this.play.params;
    if (courseId === undefined || unitId === undefined) return;
    const reviews = new CourseReviewDelegate(
      this.screen,
      this.screen.observableScreen.observableCourseReview,
    );
    reviews.loadCourseReviewById(courseId, unitId, unitDetail.id).catch(() => {});
  };

  readonly showWords = (): void => {
    const { params, goToNextLesson } = this.play;
    this.screen.navigatorDelegate.push(ScreenName.LESSON_SCREEN, {
      ...params,
      // The next lesson takes the place of this screen as well.
      nextLesson: params.nextLesson && goToNextLesson,
      isResetToRoot: false,
    });
  };
}
