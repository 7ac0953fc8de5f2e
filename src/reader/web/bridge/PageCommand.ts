/** What the app asks of a page. A record carries one or two of these; what is false changes nothing. */
export interface PageCommand {
  /** Marks and looks up the word before or behind the marked one. */
  prev?: boolean;
  next?: boolean;
  /** Leaves the last word out of the selection, or takes one more in. */
  selectPrev?: boolean;
  selectNext?: boolean;
  /** Whether words in links are looked up; the links then lead nowhere. */
  LOOK_UP_LINK?: boolean;
  DONT_LOOK_UP_LINK?: boolean;
  /** Whether anything is looked up. */
  active?: boolean;
  deActive?: boolean;
  clearHighLight?: boolean;
  SET_NORMAL_THEME?: boolean;
  SET_DARK_THEME?: boolean;
  /** How much of the page can be seen, in points. */
  height?: number;
  /** Scrolls to an offset of the text. */
  place?: number;
  /** Asks for the text of the page. */
  getTextHTML?: boolean;
  /** Asks for the first paragraph to be read aloud, then for the next. */
  playAudio?: boolean;
  PlAY_NEXT_SENCTENCE?: boolean;
  /** Marks the spoken word: its number in the paragraph, and its place there. */
  GET_WORD?: boolean;
  wordIndex?: number;
  start?: number;
  end?: number;
}
