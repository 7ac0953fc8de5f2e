import type { ScreenName } from "@/core/enums/ScreenName";

export interface MaterialParams {
  /** The feed with which the tab begins, by the name of its screen. */
  screenNameGo?: ScreenName;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MATERIAL_SCREEN]: MaterialParams;
  }
}
