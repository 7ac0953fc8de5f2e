import { useState } from "react";
import { type LayoutChangeEvent, useWindowDimensions } from "react-native";
import { typography } from "@/core/theme/typography";

/** Of the heaviest cut, as a share of its size, with some room for words of wide letters. */
const LETTER_WIDTH = 0.66;
const LINE_HEIGHT = 1.3;
const SMALLEST = 16;
/** Latin, Greek and Cyrillic. Scripts without spaces may break anywhere. */
const WORD = /[A-Za-z'’\u00c0-\u052f\u1e00-\u1eff]+/g;

interface Options {
  largest?: number;
  /** Below it a word breaks after all. */
  smallest?: number;
  /** The part of the measured width that the text doesn't get. */
  taken?: number;
}

/**
 * Makes a large text smaller until its longest word fits on a line, which would otherwise break inside it.
 * `onLayout` goes on a view whose width doesn't follow the text. (Browsers know no `adjustsFontSizeToFit`.)
 */
export function useWordFit(
  text: string,
  { largest = typography.display.fontSize, smallest = SMALLEST, taken = 0 }: Options = {},
) {
  const [width, setWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  const letters = Math.max(1, ...(text.match(WORD) ?? []).map((word) => word.length));
  const fitting = Math.floor((width - taken) / (letters * LETTER_WIDTH * fontScale));
  const fontSize = width > 0 ? Math.max(smallest, Math.min(largest, fitting)) : largest;
  return {
    style: { fontSize, lineHeight: Math.round(fontSize * LINE_HEIGHT) },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  };
}
