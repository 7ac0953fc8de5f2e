/*
 * Ties screen names to the components that show them. Each entry is a function that imports its
 * module when called, so a screen's code is not loaded merely because this table is. The function
 * then picks the container out of the module, and the caller gets a promise of the component
 * itself.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/**
 * A static import of one of these screens at the top would load it with the table and undo the
 * delay.
 */
export const videoScreens: ScreenContainerTable = {
  [ScreenName.VIDEO_DETAIL_SCREEN]: async () =>
    (await import("./detail/VideoDetailScreen")).VideoDetailScreenContainer,
  [ScreenName.VIDEO_INFO_SCREEN]: async () =>
    (await import("./info/VideoInfoScreen")).VideoInfoScreenContainer,
  // Not to be confused with VIDEO_OFFLINE_SCREEN at the end of the table, which opens another
  // container from another module.
  [ScreenName.OFFLINE_VIDEO_SCREEN]: async () =>
    (await import("./offline/OfflineVideoScreen")).OfflineVideoScreenContainer,
  [ScreenName.WORD_HUNT_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntScreen")).WordHuntScreenContainer,
  [ScreenName.WORD_HUNT_DETAIL_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntDetailScreen")).WordHuntDetailScreenContainer,
  [ScreenName.MATERIAL_SCREEN]: async () =>
    (await import("./browsing/material/MaterialScreen")).MaterialScreenContainer,
  // Despite the "SETTING" in its name this opens the list of videos; several names below are
  // alike, so go by the import.
  [ScreenName.VIDEO_LIST_SETTING_SCREEN]: async () =>
    (await import("./browsing/video-list/VideoListScreen")).VideoListScreenContainer,
  [ScreenName.GO_VIDEO_LIST_SCREEN]: async () =>
    (await import("./browsing/category/GoVideoListScreen")).GoVideoListScreenContainer,
  [ScreenName.CATEGORY_ALL_SCREEN]: async () =>
    (await import("./browsing/categories/CategoryAllScreen")).CategoryAllScreenContainer,
  [ScreenName.COURSE_DETAIL_SCREEN]: async () =>
    (await import("./browsing/collection/CourseDetailScreen")).CourseDetailScreenContainer,
  [ScreenName.HOME_SEARCH_SCREEN]: async () =>
    (await import("./browsing/search/HomeSearchScreen")).HomeSearchScreenContainer,
  [ScreenName.ONBOARDING_VIDEO_SCREEN]: async () =>
    (await import("./browsing/onboarding/OnboardingVideoScreen")).OnboardingVideoScreenContainer,
  [ScreenName.PLAY_LIST_ADD_SCREEN]: async () =>
    (await import("./playlists/add/PlayListAddScreen")).PlayListAddScreenContainer,
  // Opens the playlists, while VIDEO_MY_LIST_SCREEN just below has a container of its own.
  [ScreenName.VIDEO_PLAY_LIST_SETTING_SCREEN]: async () =>
    (await import("./playlists/list/VideoPlayListScreen")).VideoPlayListScreenContainer,
  [ScreenName.VIDEO_MY_LIST_SCREEN]: async () =>
    (await import("./playlists/kept/VideoMyListScreen")).VideoMyListScreenContainer,
  [ScreenName.VIDEO_RECOMMEND_SCREEN]: async () =>
    (await import("./recommend/VideoRecommendScreen")).VideoRecommendScreenContainer,
  [ScreenName.VIDEO_SEARCH_SETTING_SCREEN]: async () =>
    (await import("./recommend/search/VideoSearchScreen")).VideoSearchScreenContainer,
  [ScreenName.VIDEO_FILTER_SETTING_SCREEN]: async () =>
    (await import("./recommend/filter/VideoFilterScreen")).VideoFilterScreenContainer,
  [ScreenName.MATERIAL_FILTER_SCREEN]: async () =>
    (await import("./recommend/material/MaterialFilterScreen")).MaterialFilterScreenContainer,
  // This and the next two names take different containers from one module. It is loaded by
  // whichever is opened first, and the others then find it ready.
  [ScreenName.VIDEO_SUGGEST_SCREEN]: async () =>
    (await import("./links/LinkScreen")).VideoSuggestChannelScreenContainer,
  [ScreenName.VIDEO_RECENTLY_SETTING_SCREEN]: async () =>
    (await import("./links/LinkScreen")).VideoRecentlyScreenContainer,
  [ScreenName.VIDEO_OFFLINE_SCREEN]: async () =>
    (await import("./links/LinkScreen")).VideoOfflineScreenContainer,
};
