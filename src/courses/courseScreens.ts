import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const courseScreens: ScreenContainerTable = {
  [ScreenName.COURSE_ALL_SCREEN]: async () =>
    (await import("./catalogue/CourseAllScreenContainer")).CourseAllScreenContainer,
  [ScreenName.COURSE_GAME_SCREEN]: async () =>
    (await import("./player/CourseGameScreenContainer")).CourseGameScreenContainer,
};
