/*
 * Maps the name of each browsing screen to a function that imports its module on demand and
 * resolves to the container exported there. A screen's module is not loaded through this table
 * until its function is called.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const browsingScreens: ScreenContainerTable = {
  [ScreenName.MATERIAL_SCREEN]: async () =>
    (await import("./material/MaterialScreen")).MaterialScreenContainer,
  // The container is named after its module here, not after the screen, so check the export before
  // renaming either.
  [ScreenName.VIDEO_LIST_SETTING_SCREEN]: async () =>
    (await import("./video-list/VideoListScreen")).VideoListScreenContainer,
  [ScreenName.GO_VIDEO_LIST_SCREEN]: async () =>
    (await import("./category/GoVideoListScreen")).GoVideoListScreenContainer,
  [ScreenName.CATEGORY_ALL_SCREEN]: async () =>
    (await import("./categories/CategoryAllScreen")).CategoryAllScreenContainer,
  [ScreenName.COURSE_DETAIL_SCREEN]: async () =>
    (await import("./collection/CourseDetailScreen")).CourseDetailScreenContainer,
  [ScreenName.HOME_SEARCH_SCREEN]: async () =>
    (await import("./search/HomeSearchScreen")).HomeSearchScreenContainer,
  [ScreenName.ONBOARDING_VIDEO_SCREEN]: async () =>
    (await import("./onboarding/OnboardingVideoScreen")).OnboardingVideoScreenContainer,
};
