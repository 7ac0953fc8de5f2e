import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const onboardingScreens: ScreenContainerTable = {
  [ScreenName.CHAT_BOX_SCREEN]: async () =>
    (await import("./chat/ChatBoxScreenContainer")).ChatBoxScreenContainer,
  [ScreenName.ONBOARDING_STAR_LESSON_SCREEN]: async () =>
    (await import("./start-lesson/OnboardingStartLessonScreenContainer"))
      .OnboardingStartLessonScreenContainer,
  [ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN]: async () =>
    (await import("./suggest-course/OnboardingSuggestCourseContainer")).OnboardingSuggestCourseContainer,
  [ScreenName.SETTING_ONBOARDING_SCREEN]: async () =>
    (await import("./settings/SettingOnboardingContainer")).SettingOnboardingContainer,
  [ScreenName.QUICK_TUTORIAL_SCREEN]: async () =>
    (await import("./tutorial/QuickTutorialScreenContainer")).QuickTutorialScreenContainer,
};
