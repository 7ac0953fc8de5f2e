import type { DefinitionOrigin } from "../translate/DefinitionToSave";

/** In points of the window. */
export interface Box {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** What a reader asks of the look-up card when the learner taps a word or wants a paragraph translated. */
export interface PopupRequest {
  /** In points, below the line that was tapped. */
  top: number;
  left: number;
  /** The height of one line of the text. */
  charHeight: number;
  /** What the card leaves in view: the first of these for which the window has room. */
  uncovered?: readonly Box[];
  height?: number;
  heightBackgroundPopup?: number;
  topBackgroundPopup?: number;
  text: string;
  /** Of the text under the card that stands over any screen, where it is not the one that is learned. */
  languageCode?: string;
  /** The language that explains it, where it is not the learner's own. */
  explainedIn?: string;
  /** The sentence around the word, or the paragraph. */
  context?: string;
  /** Where the word begins in `context`, if not at the first place that reads so. */
  start?: number;
  /** The same in the learner's language, as far as the screen has it. */
  translation?: string;
  /** Where `context` is from. It is saved together with that sentence. */
  origin?: DefinitionOrigin;
  /** The paragraph's place in the text. */
  index?: number;
  /** The card of a word, with its definitions; otherwise that of a translated passage. */
  lookUp?: boolean;
  translateParagraph?: boolean;
  noOverlay?: boolean;
  autoPronunciation?: boolean;
  hidePopupView?(flag: boolean): void;
  /** Takes the learner to a full dictionary of the reader's own. */
  showFullTrans?(text: string): void;
}
