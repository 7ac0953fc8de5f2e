import { ScreenName } from "@/core/enums/ScreenName";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createLessonPlayDelegate } from "../lesson/createLessonPlayDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { LessonStartScreen } from "./LessonStartScreen";
import { LessonStartScreenDelegate } from "./LessonStartScreenDelegate";
import { LessonStartScreenIds } from "./LessonStartScreenIds";
import { ObservableLessonStartScreen } from "./ObservableLessonStartScreen";

export const LessonStartScreenContainer = defineScreen({
  name: ScreenName.LESSON_START_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.LESSON_START_SCREEN, {
    testID: LessonStartScreenIds.TOP_BAR,
    visible: false,
  }),
  model: ({ componentId }) => new ObservableLessonStartScreen(componentId),
  delegate: (screen) => {
    const { props, eventBus, observableScreen, navigatorDelegate } = screen;
    const { setStore, userStore } = props.rootStore;
    const reviewDelegate = new CourseReviewDelegate(
      eventBus,
      setStore,
      observableScreen.observableCourseReview,
      new AutoArchiveSettingsDelegate(userStore),
      userStore,
    );
    return new LessonStartScreenDelegate(createLessonPlayDelegate(screen), reviewDelegate, navigatorDelegate);
  },
  view: LessonStartScreen,
  onAppear: ({ screenDelegate }) => screenDelegate.start(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.play.leave();
    return true;
  },
});
