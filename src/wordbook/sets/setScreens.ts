/*
 * Maps the names of the set screens to functions that load their containers. The modules are
 * imported dynamically, so building this table loads none of them; one is loaded when its function
 * is first called.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const setScreens: ScreenContainerTable = {
  // Later calls get the module that is already loaded, and so the same container.
  [ScreenName.ADD_SET_SCREEN]: async () => (await import("./add/AddSetScreen")).AddSetScreenContainer,
  [ScreenName.EDIT_SET_SCREEN]: async () => (await import("./edit/EditSetScreen")).EditSetScreenContainer,
  [ScreenName.CREATE_FIRST_SET_SCREEN]: async () =>
    (await import("./first/CreateFirstSetScreen")).CreateFirstSetScreenContainer,
  [ScreenName.SET_MANAGEMENT_SCREEN]: async () =>
    (await import("./manage/SetManagementScreen")).SetManagementScreenContainer,
  [ScreenName.SELECT_LANGUAGE_SCREEN]: async () =>
    (await import("./select/SelectLanguageScreen")).SelectLanguageScreenContainer,
};
