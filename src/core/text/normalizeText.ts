import { formatSpecialCharacter } from "./formatSpecialCharacter";
import { toOneSpelling } from "./toOneSpelling";

/** The form in which texts are compared: in one spelling, without case, with plain quotes and in one line. */
export const normalizeText = (text: string): string =>
  formatSpecialCharacter(toOneSpelling(text), true).replace(/\s+/g, " ");
