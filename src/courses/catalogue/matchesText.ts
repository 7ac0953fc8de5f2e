import { removeSpecialCharacter } from "@/core/text/removeSpecialCharacters";

const simplify = (text: string) => removeSpecialCharacter(text).replace(/đ/gi, "d").toLowerCase();

/** Whether one of the texts holds what was typed, whatever its case and accents. */
export const matchesText = (typed: string, texts: readonly (string | undefined)[]): boolean =>
  texts.some((text = "") => simplify(text).includes(simplify(typed.trim())));
