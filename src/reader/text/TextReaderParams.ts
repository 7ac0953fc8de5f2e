import { ScreenName } from "@/core/enums/ScreenName";
import type { SavedText } from "../library/SavedText";

/** How the reader of texts is opened. Without a text it takes the one that was copied last. */
export interface TextReaderParams {
  text?: string;
  /** The text of a web page, with the page's title, picture and address. */
  fromWeb?: boolean;
  title?: string;
  imgSrc?: string;
  url?: string;
  /** A text from the personal library. */
  saved?: SavedText;
  /** The reader whose text this is. It names the source of saved words, and is counted in the statistics. */
  source?: "scan" | "pdf";
  /** The reader does not explain itself. */
  notClipBoard?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CLIP_BOARD_REDADER_SCREEN]: TextReaderParams;
  }
}
