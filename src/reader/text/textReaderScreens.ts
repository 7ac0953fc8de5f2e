/*
 * Maps two reader screens to functions that import their modules when called, so that neither is
 * loaded before its screen is needed.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const textReaderScreens: ScreenContainerTable = {
  [ScreenName.CLIP_BOARD_READER_SCREEN]: async () =>
    (await import("./ClipboardReaderScreen")).ClipboardReaderScreenContainer,
  [ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN]: async () =>
    (await import("./explain/LightBoxClipboardReaderExplain")).LightBoxClipboardReaderExplainContainer,
};
