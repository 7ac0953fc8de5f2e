import { findWordPosition } from "./findWordPosition";

/** Where a text holds a word, in whatever case and with whatever quotes, or -1. */
export const indexOfPlus = (text: string, word: string): number => findWordPosition(text, word.trim());
