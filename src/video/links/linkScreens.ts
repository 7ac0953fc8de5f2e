import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const linkScreens: ScreenContainerTable = {
  [ScreenName.VIDEO_SUGGEST_SCREEN]: async () =>
    (await import("./VideoSuggestChannelScreenContainer")).VideoSuggestChannelScreenContainer,
  [ScreenName.VIDEO_RECENTLY_SETTING_SCREEN]: async () =>
    (await import("./VideoRecentlyScreenContainer")).VideoRecentlyScreenContainer,
  [ScreenName.VIDEO_OFFLINE_SCREEN]: async () =>
    (await import("./VideoOfflineScreenContainer")).VideoOfflineScreenContainer,
};
