/*
 * Lists what may be passed to the reader screen and ties it to the screen's name by module
 * augmentation.
 */
import type { ScreenName } from "@/core/enums/ScreenName";

export interface TransReaderParams {
  from?: string;
  to?: string;
  /** Searched at once. */
  text?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TRANS_READER_SCREEN]: TransReaderParams;
  }
}
