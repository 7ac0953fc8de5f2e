/*
 * Types what the opener of the home search screen must pass, by adding an entry to the shared
 * `ScreenParams`.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";

export interface HomeSearchParams {
  /** The topics to offer. */
  categories: readonly ObservableGoCategory[];
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.HOME_SEARCH_SCREEN]: HomeSearchParams;
  }
}
