/*
 * Declares what the video list screen must be given, and ties it to the screen's name by merging
 * into ScreenParams, so that it is checked at compile time.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import type { GoVideoListType } from "../GoVideoListType";

export interface GoVideoListParams {
  type: GoVideoListType;
  /** The id of the category. */
  genre: string;
  displayName: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.GO_VIDEO_LIST_SCREEN]: GoVideoListParams;
  }
}
