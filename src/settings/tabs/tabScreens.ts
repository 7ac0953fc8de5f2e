import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

const { MATERIAL_SCREEN } = ScreenName;

const load = async () => (await import("./createEmptyTab")).createEmptyTab;

/** The tabs whose features are still to come. Each feature takes its line away. */
export const tabScreens: ScreenContainerTable = {
  [MATERIAL_SCREEN]: async () => (await load())(MATERIAL_SCREEN, "Material", "material"),
};
