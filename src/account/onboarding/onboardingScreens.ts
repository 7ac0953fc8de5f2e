/*
 * Maps screen names to functions that load a screen's module and return its container. The import
 * stands inside each function, so building this table loads none of the screens: a module is
 * fetched when its function is first called, and later calls get the same module again. A
 * container that is renamed in its module has to be renamed here too.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const onboardingScreens: ScreenContainerTable = {
  [ScreenName.CHAT_BOX_SCREEN]: async () => (await import("./chat/ChatBoxScreen")).ChatBoxScreenContainer,
  [ScreenName.ONBOARDING_STAR_LESSON_SCREEN]: async () =>
    (await import("./start-lesson/OnboardingStartLessonScreen")).OnboardingStartLessonScreenContainer,
  [ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN]: async () =>
    (await import("./suggest-course/OnboardingSuggestCourseScreen")).OnboardingSuggestCourseContainer,
  [ScreenName.SETTING_ONBOARDING_SCREEN]: async () =>
    (await import("./settings/SettingOnboardingScreen")).SettingOnboardingContainer,
  [ScreenName.QUICK_TUTORIAL_SCREEN]: async () =>
    (await import("./tutorial/QuickTutorialScreen")).QuickTutorialScreenContainer,
};
