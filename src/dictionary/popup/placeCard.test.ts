/*
 * Checks that the card leaves the tapped text in view and stays inside the window. Each case gives
 * a window, the line's box and the box that must stay free.
 */
import type { Box } from "./PopupRequest";
import { placeCard } from "./placeCard";

const box = (left: number, top: number, right: number, bottom: number): Box => ({ left, top, right, bottom });

// In the first case the card is 259 high and starts at 440 + 8 = 448, above the limit of 844 - 259
// - 12 = 573. In the last, no side of the line has room, so the word's box decides.
test.each([
  ["below a line that stands high", [390, 844], box(16, 380, 374, 440), "line"],
  ["above a line at the lower edge", [390, 844], box(66, 700, 374, 760), "line"],
  ["beside the lines of a lying phone", [844, 390], box(522, 150, 828, 260), "line"],
  ["above the caption of the smallest lying phone", [568, 320], box(180, 214, 390, 280), "line"],
  ["below the first line of a text there", [568, 320], box(240, 66, 360, 95), "line"],
  ["by the word of a line that fills the window", [320, 568], box(16, 120, 304, 520), "word"],
] as const)("the card stands %s", (_, [width, height], line, kept) => {
  const word = box(line.left, line.top, line.left + 80, line.top + 30);
  const card = placeCard(
    { top: line.bottom, left: word.left, uncovered: [line, word] },
    { width, height },
    1,
  );
  const [right, bottom] = [card.left + card.width, card.top + card.height];
  const free = { line, word }[kept];
  // Two boxes are apart if they are clear of each other on at least one side.
  expect(right <= free.left || card.left >= free.right || bottom <= free.top || card.top >= free.bottom).toBe(
    true,
  );
  expect(card.left >= 0 && card.top >= 0 && right <= width && bottom <= height).toBe(true);
});
