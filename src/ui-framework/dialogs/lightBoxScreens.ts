import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "../registration/ScreenContainerTable";

/** The light boxes that all features share. */
export const lightBoxScreens: ScreenContainerTable = {
  [ScreenName.LIGHT_BOX_DIALOG_SCREEN]: async () =>
    (await import("./dialog/LightBoxDialogScreenContainer")).LightBoxDialogScreenContainer,
  [ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN]: async () =>
    (await import("./action-menu/LightBoxActionMenuScreenContainer")).LightBoxActionMenuScreenContainer,
  [ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN]: async () =>
    (await import("./selection-menu/LightBoxSelectionMenuScreenContainer"))
      .LightBoxSelectionMenuScreenContainer,
  [ScreenName.LIGHT_BOX_NOTIFY_SCREEN]: async () =>
    (await import("./notify/NotifyDialogScreenContainer")).NotifyDialogScreenContainer,
  [ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN]: async () =>
    (await import("./choice/ChoiceLightBoxContainer")).ChoiceLightBoxContainer,
  [ScreenName.LIGHT_BOX_TUTORIAL_SCREEN]: async () =>
    (await import("./tutorial/LightBoxTutorialScreenContainer")).LightBoxTutorialScreenContainer,
};
