/*
 * Puts together the screen that comes before a lesson is played: its model, its delegates, its
 * view and what happens on appearing and going back. The review delegate is given the model's own
 * observableCourseReview, so it works on the state that belongs to this screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createLessonPlayDelegate } from "../lesson/createLessonPlayDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { LessonStartScreen } from "./LessonStartScreen";
import { LessonStartScreenDelegate } from "./LessonStartScreenDelegate";
import { ObservableLessonStartScreen } from "./ObservableLessonStartScreen";

export const LessonStartScreenContainer = defineScreen({
  name: ScreenName.LESSON_START_SCREEN,
  model: () => new ObservableLessonStartScreen(),
  delegate: (screen) => {
    const { props, eventBus, observableScreen, navigatorDelegate } = screen;
    const { setStore, userStore } = props.rootStore;
    const reviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      observableScreen.observableCourseReview,
      userStore,
    );
    return new LessonStartScreenDelegate(createLessonPlayDelegate(screen), reviewDelegate, navigatorDelegate);
  },
  view: LessonStartScreen,
  onAppear: ({ screenDelegate }) => screenDelegate.start(),
  // Going back passes through leave, so the opener's onBack runs before the screen is closed.
  onBack: ({ screenDelegate }) => {
    screenDelegate.play.leave();
    return true;
  },
});
