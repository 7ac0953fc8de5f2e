/*
 * Wires the course review screen together: model, delegates, top bar and the reactions to
 * appearing and going back. The review state is created by the model and handed to the
 * `CourseReviewDelegate`, so what is loaded there is what the screen reads.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CourseReviewDelegate } from "./CourseReviewDelegate";
import { ObservableReviewCourseScreen } from "./ObservableReviewCourseScreen";
import { ReviewCourseScreen } from "./ReviewCourseScreen";
import { ReviewCourseScreenDelegate } from "./ReviewCourseScreenDelegate";

export const ReviewCourseScreenContainer = defineScreen({
  name: ScreenName.REVIEW_COURSE_SCREEN,
  // Built from the open course, which the model keeps for its lifetime.
  model: ({ rootStore }) => new ObservableReviewCourseScreen(rootStore.courseStore),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, rootStore }) => {
    const { courseStore, setStore, userStore } = rootStore;
    // Works on the model's own `observableCourseReview`. A separate instance would be filled
    // without the list of due lessons ever changing.
    const reviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      observableScreen.observableCourseReview,
      userStore,
    );
    return new ReviewCourseScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      reviewDelegate,
      courseStore,
    );
  },
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: () => strings.needToReview,
      left: createBackButton(screenDelegate.back),
    }),
  view: ReviewCourseScreen,
  // The first appearance comes with the mount, each other one after a review.
  onAppear: ({ screenDelegate }) => screenDelegate.refresh(),
  // Leaves through the delegate, as the button in the top bar does, so there is one way out.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
