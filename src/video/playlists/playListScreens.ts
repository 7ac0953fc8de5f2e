/*
 * Maps the names of the playlist screens to functions that import them on demand. A screen's
 * module is loaded at the first call, and later calls get the same one.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const playListScreens: ScreenContainerTable = {
  [ScreenName.PLAY_LIST_ADD_SCREEN]: async () =>
    (await import("./add/PlayListAddScreen")).PlayListAddScreenContainer,
  [ScreenName.VIDEO_PLAY_LIST_SETTING_SCREEN]: async () =>
    (await import("./list/VideoPlayListScreen")).VideoPlayListScreenContainer,
  [ScreenName.VIDEO_MY_LIST_SCREEN]: async () =>
    (await import("./kept/VideoMyListScreen")).VideoMyListScreenContainer,
};
