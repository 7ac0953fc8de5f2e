import { ScreenName } from "@/core/enums/ScreenName";
import type { EarlierText } from "../library/ClipboardHistoryDelegate";

/** How the reader of texts is opened. Without a text it takes the one that was copied last. */
export interface TextReaderParams {
  text?: string;
  /** Where in it the learner goes on. */
  place?: number;
  /** Hears where the learner stopped. The reader then keeps no place of its own. */
  onPlace?(place: number): void;
  /** A text that was read before, of which this may be no more than the beginning. */
  earlier?: EarlierText;
  /** The text of a web page, with the page's title, picture and address. */
  fromWeb?: boolean;
  title?: string;
  imgSrc?: string;
  url?: string;
  /** Of a text in the personal library. */
  savedId?: string;
  /** The reader whose text this is. It names the source of saved words, and is counted in the statistics. */
  source?: "scan" | "pdf";
  /** The reader does not explain itself. */
  notClipBoard?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CLIP_BOARD_READER_SCREEN]: TextReaderParams;
  }
}
