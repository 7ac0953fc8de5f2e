import type { SavedText } from "../library/SaveClipboardDelegate";

/** The text that is read, and where it came from. */
export interface TextSource {
  text: string;
  fromWeb: boolean;
  url: string;
  webTitle: string;
  imgSrc: string;
  /** How the personal library has it. */
  savedClipBoardObj: SavedText | null;
  /** The learner has changed it. */
  isEdited: boolean;
}

export const createTextSource = (source: Partial<TextSource> = {}): TextSource => ({
  text: "",
  fromWeb: false,
  url: "",
  webTitle: "",
  imgSrc: "",
  savedClipBoardObj: null,
  isEdited: false,
  ...source,
});
