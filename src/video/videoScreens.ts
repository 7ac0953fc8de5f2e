import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const videoScreens: ScreenContainerTable = {
  [ScreenName.VIDEO_DETAIL_SCREEN]: async () =>
    (await import("./detail/VideoDetailScreen")).VideoDetailScreenContainer,
  [ScreenName.VIDEO_INFO_SCREEN]: async () =>
    (await import("./info/VideoInfoScreen")).VideoInfoScreenContainer,
  [ScreenName.OFFLINE_VIDEO_SCREEN]: async () =>
    (await import("./offline/OfflineVideoScreen")).OfflineVideoScreenContainer,
  [ScreenName.WORD_HUNT_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntScreen")).WordHuntScreenContainer,
  [ScreenName.WORD_HUNT_DETAIL_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntDetailScreen")).WordHuntDetailScreenContainer,
};
