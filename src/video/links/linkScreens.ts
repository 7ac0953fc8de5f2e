/*
 * Maps the names of the link screens to loaders, each of which imports its screen's module only
 * when called.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const linkScreens: ScreenContainerTable = {
  // Waits for the module and then picks the container out of it, since the table wants the
  // container and not the module.
  [ScreenName.VIDEO_SUGGEST_SCREEN]: async () =>
    (await import("./VideoSuggestChannelScreen")).VideoSuggestChannelScreenContainer,
  [ScreenName.VIDEO_RECENTLY_SETTING_SCREEN]: async () =>
    (await import("./VideoRecentlyScreen")).VideoRecentlyScreenContainer,
  [ScreenName.VIDEO_OFFLINE_SCREEN]: async () =>
    (await import("./VideoOfflineScreen")).VideoOfflineScreenContainer,
};
