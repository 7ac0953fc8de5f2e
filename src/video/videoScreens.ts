import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const videoScreens: ScreenContainerTable = {
  [ScreenName.VIDEO_DETAIL_SCREEN]: async () =>
    (await import("./detail/VideoDetailScreenContainer")).VideoDetailScreenContainer,
  [ScreenName.VIDEO_INFO_SCREEN]: async () =>
    (await import("./info/VideoInfoScreenContainer")).VideoInfoScreenContainer,
  [ScreenName.OFFLINE_VIDEO_SCREEN]: async () =>
    (await import("./offline/OfflineVideoScreenContainer")).OfflineVideoScreenContainer,
  [ScreenName.WORD_HUNT_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntScreenContainer")).WordHuntScreenContainer,
  [ScreenName.WORD_HUNT_DETAIL_SCREEN]: async () =>
    (await import("./word-hunt/WordHuntDetailScreenContainer")).WordHuntDetailScreenContainer,
};
