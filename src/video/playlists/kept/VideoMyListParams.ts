import type { ScreenName } from "@/core/enums/ScreenName";

export interface VideoMyListParams {
  /** Leads to where videos and collections are found, for openers that are elsewhere. */
  goToHome?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_MY_LIST_SCREEN]: VideoMyListParams;
  }
}
