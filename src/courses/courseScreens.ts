/*
 * Maps screen names to functions that import a screen when called, so that its module is not
 * loaded at startup. Each resolves to the container component, not to the module.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const courseScreens: ScreenContainerTable = {
  [ScreenName.COURSE_ALL_SCREEN]: async () =>
    (await import("./catalogue/CourseAllScreen")).CourseAllScreenContainer,
  [ScreenName.COURSE_OLD_SCREEN]: async () =>
    (await import("./collections/CourseOldScreen")).CourseOldScreenContainer,
  [ScreenName.DOWNLOADED_COURSE_CONTAINER]: async () =>
    (await import("./offline/DownloadedCourse")).DownloadedCourseContainer,
  [ScreenName.COURSE_GAME_SCREEN]: async () =>
    (await import("./player/CourseGameScreen")).CourseGameScreenContainer,
};
