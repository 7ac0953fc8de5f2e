/*
 * Maps the names of the shared light boxes to functions that import a view's module when called
 * and return its container. Nothing is loaded just by reading the table.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "../registration/ScreenContainerTable";

/** The light boxes that all features share. */
export const lightBoxScreens: ScreenContainerTable = {
  // The notify and choice entries import this same module, so whichever is opened first loads the
  // code for all three.
  [ScreenName.LIGHT_BOX_DIALOG_SCREEN]: async () => (await import("./Dialog")).LightBoxDialogScreenContainer,
  [ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN]: async () =>
    (await import("./menu/LightBoxActionMenuScreen")).LightBoxActionMenuScreenContainer,
  [ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN]: async () =>
    (await import("./menu/LightBoxSelectionMenuScreen")).LightBoxSelectionMenuScreenContainer,
  [ScreenName.LIGHT_BOX_NOTIFY_SCREEN]: async () => (await import("./Dialog")).NotifyDialogScreenContainer,
  [ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN]: async () => (await import("./Dialog")).ChoiceLightBoxContainer,
  [ScreenName.LIGHT_BOX_TUTORIAL_SCREEN]: async () =>
    (await import("./tutorial/LightBoxTutorialScreen")).LightBoxTutorialScreenContainer,
};
