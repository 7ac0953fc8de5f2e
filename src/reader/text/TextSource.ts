import type { SavedText } from "../library/SavedText";

/** The text that is read, and where it came from. */
export interface TextSource {
  text: string;
  fromWeb: boolean;
  url: string;
  webTitle: string;
  imgSrc: string;
  /** How the personal library has it. */
  saved: SavedText | null;
  /** The learner has changed it, or written it. */
  isEdited: boolean;
}

export const createTextSource = (source: Partial<TextSource> = {}): TextSource => ({
  text: "",
  fromWeb: false,
  url: "",
  webTitle: "",
  imgSrc: "",
  saved: null,
  isEdited: false,
  ...source,
});
