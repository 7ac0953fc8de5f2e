import { ScreenName } from "@/core/enums/ScreenName";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CourseSettingScreen } from "./CourseSettingScreen";
import { CourseSettingScreenDelegate } from "./CourseSettingScreenDelegate";
import { ObservableCourseSettingScreen } from "./ObservableCourseSettingScreen";

export const CourseSettingScreenContainer = defineScreen({
  name: ScreenName.COURSE_SETTING_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.COURSE_SETTING_SCREEN),
  model: ({ componentId, props }) =>
    new ObservableCourseSettingScreen(
      componentId,
      Boolean(props.rootStore.userStore.currentUser?.notReminderCourseReview),
    ),
  delegate: ({ props, eventBus, screenFactory, navigatorDelegate, observableScreen }) =>
    new CourseSettingScreenDelegate(
      observableScreen,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
      props.rootStore,
      eventBus,
      new ChatDelegate(eventBus, navigatorDelegate, props.rootStore.userStore),
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar("", createBackButton(screenDelegate.back), null, false, 0, "settings"),
  view: CourseSettingScreen,
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
