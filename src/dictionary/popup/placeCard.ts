import type { Box, PopupRequest } from "./PopupRequest";

/** It never changes while a word loads, so that nothing jumps under the finger. */
export const CARD_HEIGHT = 216;
const MARGIN = 12;
const GAP = 8;
const MAX_WIDTH = 480;
/** As on the smallest phone. */
const MIN_WIDTH = 296;

interface Place {
  top: number;
  left: number;
  width: number;
}

const clamp = (value: number, lowest: number, highest: number) => Math.max(Math.min(value, highest), lowest);

/** Across a phone, and near the tapped word on wider windows; below, above or beside what must stay in view. */
export function placeCard(
  request: Pick<PopupRequest, "top" | "left" | "uncovered">,
  window: { width: number; height: number },
): Place {
  const width = Math.min(window.width - 2 * MARGIN, MAX_WIDTH);
  const lowest = window.height - CARD_HEIGHT - MARGIN;
  const asked = {
    top: clamp(request.top, MARGIN, lowest),
    left: clamp(request.left - width / 2, MARGIN, window.width - width - MARGIN),
    width,
  };
  const placeBy = ({ top, bottom, left, right }: Box): Place | undefined => {
    if (bottom + GAP <= lowest) return { ...asked, top: bottom + GAP };
    if (top - GAP - CARD_HEIGHT >= 0) return { ...asked, top: top - GAP - CARD_HEIGHT };
    const before = Math.min(left - GAP - MARGIN, MAX_WIDTH);
    const after = Math.min(window.width - right - GAP - MARGIN, MAX_WIDTH);
    if (Math.max(before, after) < MIN_WIDTH) return undefined;
    return before >= after
      ? { top: asked.top, left: left - GAP - before, width: before }
      : { top: asked.top, left: right + GAP, width: after };
  };
  return request.uncovered?.map(placeBy).find(Boolean) ?? asked;
}
