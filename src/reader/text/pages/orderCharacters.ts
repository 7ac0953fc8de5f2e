import type { TextLineRange } from "./TextPage";

const RIGHT = "\\u0590-\\u08ff\\ufb1d-\\ufdff\\ufe70-\\ufeff";
const LEFT = `(?![${RIGHT}])[\\p{L}\\p{N}]`;
/** Arabic words in an English line, with what stands between them; English words and numbers in an Arabic line. */
const RIGHT_IN_LEFT = new RegExp(`[${RIGHT}](?:(?!${LEFT}).)*[${RIGHT}]`, "gu");
const LEFT_IN_RIGHT = new RegExp(`${LEFT}[^${RIGHT}]*${LEFT}|[\\u0660-\\u0669\\u06f0-\\u06f9]+`, "gu");

/** The offsets of a line's characters as they stand beside each other, from the margin at which the line begins. */
export function orderCharacters(text: string, { start, end, isRightToLeft }: TextLineRange): number[] {
  const order = Array.from({ length: end - start }, (_, index) => start + index);
  const pattern = isRightToLeft ? LEFT_IN_RIGHT : RIGHT_IN_LEFT;
  for (const { 0: words, index } of text.slice(start, end).matchAll(pattern))
    order.splice(index, words.length, ...order.slice(index, index + words.length).reverse());
  return order;
}
