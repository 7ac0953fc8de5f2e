import { ScreenName } from "@/core/enums/ScreenName";
import type { EarlierText } from "../ClipboardHistoryDelegate";

/** What the list of earlier texts hands back. */
export interface HistoryAnswer {
  text?: string;
  /** The list was emptied. */
  resetHistory?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CLIP_BOARD_HISTORY_SCREEN]: {
      clipBoardTextHistory: readonly EarlierText[];
      /** Gives the whole of a text. */
      read(entry: EarlierText): Promise<string>;
      onBackFromHistory(answer: HistoryAnswer): void;
    };
  }
}
