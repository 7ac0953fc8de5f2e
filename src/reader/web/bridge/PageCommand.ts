/** What the app asks of a page. One record carries one or two of these keys. */
export const WEB_VIEW_EVENT = {
  PREV: "prev",
  NEXT: "next",
  SELECT_PREV: "selectPrev",
  SELECT_NEXT: "selectNext",
  LOOK_UP_LINK: "LOOK_UP_LINK",
  DONT_LOOK_UP_LINK: "DONT_LOOK_UP_LINK",
  ACTIVE: "active",
  DE_ACTIVE: "deActive",
  HEIGHT: "height",
  GET_TEXT_HTML: "getTextHTML",
  CLEAR_HIGH_LIGHT: "clearHighLight",
  SET_NORMAL_THEME: "SET_NORMAL_THEME",
  SET_DARK_THEME: "SET_DARK_THEME",
  PLAY_AUDIO: "playAudio",
  GET_WORD: "GET_WORD",
  PlAY_NEXT_SENCTENCE: "PlAY_NEXT_SENCTENCE",
} as const;

type EventKey = (typeof WEB_VIEW_EVENT)[keyof typeof WEB_VIEW_EVENT];

export interface PageCommand extends Partial<Record<Exclude<EventKey, "height">, boolean>> {
  /** How much of the page can be seen, in points. */
  height?: number;
  /** The word to mark while it is spoken: its number in the piece, and its place there. */
  wordIndex?: number;
  start?: number;
  end?: number;
}
