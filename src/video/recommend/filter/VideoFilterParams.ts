/*
 * Types what the opener passes to the subtitle filter screen: the current filter, the learned
 * language and the callback that receives the chosen filter.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import type { SubtitleFilter } from "./SubtitleFilter";

interface VideoFilterParams extends SubtitleFilter {
  /** The language that the learner learns. */
  langTarget: string;
  saveSetting(filter: SubtitleFilter): void;
}

/**
 * Merges the entry into the shared interface, which ties these parameters to the screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.VIDEO_FILTER_SETTING_SCREEN]: VideoFilterParams;
  }
}
