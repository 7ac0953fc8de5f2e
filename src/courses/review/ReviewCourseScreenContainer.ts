import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CourseReviewDelegate } from "./CourseReviewDelegate";
import { ObservableReviewCourseScreen } from "./ObservableReviewCourseScreen";
import { ReviewCourseScreen } from "./ReviewCourseScreen";
import { ReviewCourseScreenDelegate } from "./ReviewCourseScreenDelegate";

export const ReviewCourseScreenContainer = defineScreen({
  name: ScreenName.REVIEW_COURSE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.REVIEW_COURSE_SCREEN, {
    light: { layout: { componentBackgroundColor: getPalette(Theme.LIGHT).page } },
  }),
  model: ({ componentId, props }) =>
    new ObservableReviewCourseScreen(componentId, props.rootStore.courseStore),
  delegate: ({ props, eventBus, observableScreen, navigatorDelegate }) => {
    const { courseStore, setStore, userStore } = props.rootStore;
    const reviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      observableScreen.observableCourseReview,
      new AutoArchiveSettingsDelegate(userStore),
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
    new ObservableTitleTopBar("", createBackButton(screenDelegate.back), null, false, 0, "needToReview"),
  view: ReviewCourseScreen,
  // The first appearance comes with the mount, each other one after a review.
  onAppear: ({ screenDelegate }) => screenDelegate.refresh(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
