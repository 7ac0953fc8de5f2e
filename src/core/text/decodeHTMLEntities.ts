import type * as DecodeModule from "entities/decode";

/** The table of two thousand names is loaded for the first text that has one. */
export const decodeHTMLEntities = (text: string): string =>
  text.includes("&") ? (require("entities/decode") as typeof DecodeModule).decodeHTML(text) : text;
