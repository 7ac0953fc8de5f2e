import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const courseScreens: ScreenContainerTable = {
  [ScreenName.COURSE_ALL_SCREEN]: async () =>
    (await import("./catalogue/CourseAllScreenContainer")).CourseAllScreenContainer,
  [ScreenName.COURSE_OLD_SCREEN]: async () =>
    (await import("./collections/CourseOldScreenContainer")).CourseOldScreenContainer,
  [ScreenName.DOWNLOADED_COURSE_CONTAINER]: async () =>
    (await import("./offline/DownloadedCourseContainer")).DownloadedCourseContainer,
  [ScreenName.COURSE_GAME_SCREEN]: async () =>
    (await import("./player/CourseGameScreenContainer")).CourseGameScreenContainer,
};
