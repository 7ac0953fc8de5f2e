import { runInAction } from "mobx";
import { cutWords } from "@/core/text/cutWords";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { CARD_HEIGHT } from "@/dictionary/popup/placeCard";
import type { ObservableReaderScreen } from "./ObservableReaderScreen";

const GAP = 8;
/** The card leaves so much free at each side of the middle of a word. */
const REACH = 60;
/** More words are translated as a passage. */
const MOST_LOOKED_UP = 3;

export const isPassage = (text: string, languageCode: string): boolean =>
  cutWords(text, languageCode).length > MOST_LOOKED_UP;

/** All places are in points of the screen. */
export interface MarkedWords {
  text: string;
  /** The sentence in which they stand. */
  context: string;
  /** Where they begin in it. */
  start?: number;
  /** Translated as a whole, not looked up. */
  isPassage: boolean;
  /** From the top of their first line to the bottom of their last. */
  place: { top: number; bottom: number; center: number };
  /** Where the text is drawn. */
  area: { top: number; height: number };
}

/** Opens the look-up card below the marked words, else above or beside them. */
export function showLookupCard(
  model: ObservableReaderScreen,
  popupDelegate: Pick<PopupLookupDelegate, "showPopup">,
  { text, context, start, isPassage, place, area }: MarkedWords,
): void {
  const { observableLearningTimer: timer, popup } = model;
  // Reading counts as learning up to the last look-up.
  timer.totalInputSeconds = timer.seconds;
  const below = place.bottom + GAP;
  const above = place.top - GAP - CARD_HEIGHT;
  const isBelow = below + CARD_HEIGHT <= area.top + area.height;
  // A lying phone has room for the card only beside the words.
  const isBeside = !isBelow && above < 0;
  const request = {
    top: isBelow ? below : isBeside ? Math.max(place.top, area.top) : above,
    left: place.center,
    charHeight: place.bottom - place.top,
    ...(isBeside && {
      uncovered: [{ ...place, left: place.center - REACH, right: place.center + REACH }],
    }),
    text,
    context: isPassage && !context.includes(text) ? text : context,
    start,
    lookUp: !isPassage,
    translateParagraph: isPassage,
    // The next word can be touched at once.
    noOverlay: true,
    autoPronunciation: model.autoPronunciation && !model.isReadAudio,
  };
  popupDelegate.showPopup(request, text);
  // A reader knows where its words stand, and needs no guess about them.
  runInAction(() => {
    popup.args = request;
  });
}
