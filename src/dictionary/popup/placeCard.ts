import { Platform } from "@/core/config/Platform";
import { ScreenFunc } from "@/core/screen/ScreenFunc";
import { columnWidths } from "@/core/theme/measures";
import type { Box, PopupRequest } from "./PopupRequest";

const REQUESTED_HEIGHT = 257;
const BOTTOM_ROOM = 145;

/** The card stands below the tapped line, or above it where the window has no room. */
export function placePopup(request: PopupRequest): PopupRequest {
  const { top, charHeight, uncovered } = request;
  // The card finds its own place beside those.
  if (uncovered) return request;
  if (top + REQUESTED_HEIGHT <= ScreenFunc().height - BOTTOM_ROOM)
    return { ...request, top: Math.max(top, 0) };
  const lines = Platform.isIos ? 4 : 1;
  return { ...request, top: Math.max(top - REQUESTED_HEIGHT - lines * charHeight, 0) };
}

export const LINE_HEIGHT = 22;
/** "A form of …", the meaning, its explanation, and an example with its translation. */
const TEXT_HEIGHT = 5 * LINE_HEIGHT + 3;
/** It never changes while a word loads, so that nothing jumps under the finger. */
export const CARD_HEIGHT = 146 + TEXT_HEIGHT;
const MARGIN = 12;
const GAP = 8;
/** As on the smallest phone. */
const MIN_WIDTH = 296;
const LOW = 360;

export interface Place {
  top: number;
  left: number;
  width: number;
  height: number;
}

const clamp = (value: number, lowest: number, highest: number) => Math.max(Math.min(value, highest), lowest);

/** Across a phone, and near the tapped word on wider windows; below, above or beside what must stay in view. */
export function placeCard(
  request: Pick<PopupRequest, "top" | "left" | "uncovered">,
  window: { width: number; height: number },
  fontScale: number,
): Place {
  const height = CARD_HEIGHT + Math.round(TEXT_HEIGHT * (Math.max(fontScale, 1) - 1));
  const width = Math.min(window.width - 2 * MARGIN, columnWidths.form);
  const lowest = window.height - height - MARGIN;
  const asked = {
    top: clamp(request.top, MARGIN, lowest),
    left: clamp(request.left - width / 2, MARGIN, window.width - width - MARGIN),
    width,
    height,
  };
  const placeBy = ({ top, bottom, left, right }: Box): Place | undefined => {
    if (bottom + GAP <= lowest) return { ...asked, top: bottom + GAP };
    if (top - GAP - height >= 0) return { ...asked, top: top - GAP - height };
    // On the smallest lying phone the card gives up three lines, which can be scrolled to.
    const less = height - 3 * LINE_HEIGHT;
    if (window.height < LOW) {
      if (top - GAP - less >= 0) return { ...asked, top: top - GAP - less, height: less };
      if (bottom + GAP + less + MARGIN <= window.height) return { ...asked, top: bottom + GAP, height: less };
    }
    const before = Math.min(left - GAP - MARGIN, columnWidths.form);
    const after = Math.min(window.width - right - GAP - MARGIN, columnWidths.form);
    if (Math.max(before, after) < MIN_WIDTH) return undefined;
    return before >= after
      ? { ...asked, left: left - GAP - before, width: before }
      : { ...asked, left: right + GAP, width: after };
  };
  return request.uncovered?.map(placeBy).find(Boolean) ?? asked;
}
