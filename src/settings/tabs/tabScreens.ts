import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

const { COURSE_ALL_SCREEN, MATERIAL_SCREEN, TRACKING_SCREEN, MORE_SCREEN } = ScreenName;

const load = async () => (await import("./createEmptyTab")).createEmptyTab;

/** The tabs whose features are still to come. Each feature takes its line away. */
export const tabScreens: ScreenContainerTable = {
  [COURSE_ALL_SCREEN]: async () => (await load())(COURSE_ALL_SCREEN, "Course", "course"),
  [MATERIAL_SCREEN]: async () => (await load())(MATERIAL_SCREEN, "Material", "material"),
  [TRACKING_SCREEN]: async () => (await load())(TRACKING_SCREEN, "Tracking", "tracking"),
  [MORE_SCREEN]: async () => (await import("./MoreScreenContainer")).MoreScreenContainer,
};
