/*
 * Adds to the shared parameter map what each of the two word hunt screens is passed on opening.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import type { Hit } from "@/state/word-hunt/Hit";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_HUNT_SCREEN]: { text?: string };
    [ScreenName.WORD_HUNT_DETAIL_SCREEN]: { text: string; hit: Hit };
  }
}
