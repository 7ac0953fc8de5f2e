import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const browsingScreens: ScreenContainerTable = {
  [ScreenName.MATERIAL_SCREEN]: async () =>
    (await import("./material/MaterialScreenContainer")).MaterialScreenContainer,
};
