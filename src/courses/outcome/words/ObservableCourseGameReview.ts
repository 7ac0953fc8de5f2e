import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableLessonWords } from "../../lesson/ObservableLessonWords";
import type { CourseContext } from "../../records/CourseContext";

export interface CourseGameReviewParams {
  /** The title. */
  name: string;
  /** The words of the lesson that was played. */
  contexts: CourseContext[];
  hideIds: string;
  /** Goes on with the course. This screen is closed by then. */
  onBack(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.COURSE_GAME_REVIEW_SCREEN]: CourseGameReviewParams;
  }
}

export class ObservableCourseGameReview extends ObservableScreen {
  readonly words = new ObservableLessonWords();

  constructor(componentId: string) {
    super(componentId, ScreenName.COURSE_GAME_REVIEW_SCREEN);
  }
}
