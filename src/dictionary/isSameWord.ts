import { compareText } from "@/core/text/compareText";
import { getOtherSpellings } from "./getOtherSpellings";

/** Whether the texts are the same word, spelled the same or not: "naïve" and "naive", "Mr." and "Mr". */
export const isSameWord = (text: string, headWord: string): boolean =>
  [text, ...getOtherSpellings(text)].some((spelling) => compareText(spelling, headWord));
