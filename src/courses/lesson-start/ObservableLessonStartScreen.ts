
/*
 * Adds a course review state of its own to the common screen state.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCourseReview } from "../review/ObservableCourseReview";

export class ObservableLessonStartScreen extends ObservableScreen {
  readonly observableCourseReview = new ObservableCourseReview();
}
