import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const browsingScreens: ScreenContainerTable = {
  [ScreenName.MATERIAL_SCREEN]: async () =>
    (await import("./material/MaterialScreenContainer")).MaterialScreenContainer,
  [ScreenName.VIDEO_LIST_SETTING_SCREEN]: async () =>
    (await import("./video-list/VideoListScreenContainer")).VideoListScreenContainer,
  [ScreenName.GO_VIDEO_LIST_SCREEN]: async () =>
    (await import("./category/GoVideoListScreenContainer")).GoVideoListScreenContainer,
  [ScreenName.CATEGORY_ALL_SCREEN]: async () =>
    (await import("./categories/CategoryAllScreenContainer")).CategoryAllScreenContainer,
  [ScreenName.COURSE_DETAIL_SCREEN]: async () =>
    (await import("./collection/CourseDetailScreenContainer")).CourseDetailScreenContainer,
  [ScreenName.HOME_SEARCH_SCREEN]: async () =>
    (await import("./search/HomeSearchScreenContainer")).HomeSearchScreenContainer,
  [ScreenName.ONBOARDING_VIDEO_SCREEN]: async () =>
    (await import("./onboarding/OnboardingVideoScreenContainer")).OnboardingVideoScreenContainer,
};
