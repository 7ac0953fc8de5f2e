/*
 * Puts the course settings screen together and builds the helpers for saving and for chat that its
 * delegate is given. The model starts from the stored reminder setting, and both ways back go
 * through the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CourseSettingScreen } from "./CourseSettingScreen";
import { CourseSettingScreenDelegate } from "./CourseSettingScreenDelegate";
import { ObservableCourseSettingScreen } from "./ObservableCourseSettingScreen";

export const CourseSettingScreenContainer = defineScreen({
  name: ScreenName.COURSE_SETTING_SCREEN,
  model: ({ rootStore }) =>
    new ObservableCourseSettingScreen(rootStore.userStore.settings.notReminderCourseReview),
  // Dialogs and navigation are shared: the save helper reports through the same dialog delegate as
  // the screen, and all three delegates use the same navigator.
  delegate: ({ eventBus, dialogDelegate, navigatorDelegate, observableScreen, rootStore }) =>
    new CourseSettingScreenDelegate(
      observableScreen,
      dialogDelegate,
      navigatorDelegate,
      rootStore,
      new SettingSaveDelegate(eventBus, new RequestDialogs(dialogDelegate), navigatorDelegate),
      new ChatDelegate(eventBus, navigatorDelegate, rootStore.userStore),
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({ title: () => strings.settings, left: createBackButton(screenDelegate.back) }),
  view: CourseSettingScreen,
  // Uses the same method as the top bar button, so both ways out treat a changed choice alike. The
  // result true marks the press as handled.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
