/*
 * Maps the names of the recommendation, search and filter screens to functions that load them.
 * Each import is dynamic, so a screen's module is loaded when its function is called and not along
 * with this table.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const recommendScreens: ScreenContainerTable = {
  [ScreenName.VIDEO_RECOMMEND_SCREEN]: async () =>
    (await import("./VideoRecommendScreen")).VideoRecommendScreenContainer,
  [ScreenName.VIDEO_SEARCH_SETTING_SCREEN]: async () =>
    (await import("./search/VideoSearchScreen")).VideoSearchScreenContainer,
  [ScreenName.VIDEO_FILTER_SETTING_SCREEN]: async () =>
    (await import("./filter/VideoFilterScreen")).VideoFilterScreenContainer,
  [ScreenName.MATERIAL_FILTER_SCREEN]: async () =>
    (await import("./material/MaterialFilterScreen")).MaterialFilterScreenContainer,
};
