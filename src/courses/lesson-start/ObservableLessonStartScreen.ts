import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCourseReview } from "../review/ObservableCourseReview";

export class ObservableLessonStartScreen extends ObservableScreen {
  readonly observableCourseReview = new ObservableCourseReview();

  constructor(componentId: string) {
    super(componentId, ScreenName.LESSON_START_SCREEN);
  }
}
