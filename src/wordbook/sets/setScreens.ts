import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const setScreens: ScreenContainerTable = {
  [ScreenName.ADD_SET_SCREEN]: async () =>
    (await import("./add/AddSetScreenContainer")).AddSetScreenContainer,
  [ScreenName.EDIT_SET_SCREEN]: async () =>
    (await import("./edit/EditSetScreenContainer")).EditSetScreenContainer,
  [ScreenName.CREATE_FIRST_SET_SCREEN]: async () =>
    (await import("./first/CreateFirstSetScreenContainer")).CreateFirstSetScreenContainer,
  [ScreenName.SET_MANAGEMENT_SCREEN]: async () =>
    (await import("./manage/SetManagementScreenContainer")).SetManagementScreenContainer,
  [ScreenName.SELECT_LANGUAGE_SCREEN]: async () =>
    (await import("./select/SelectLanguageScreenContainer")).SelectLanguageScreenContainer,
};
