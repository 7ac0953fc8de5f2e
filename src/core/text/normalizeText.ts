import { formatSpecialCharacter } from "./formatSpecialCharacter";

/** The form in which texts are compared: without case, with plain quotes, composed characters and single spaces. */
export const normalizeText = (text: string): string =>
  formatSpecialCharacter(text, true).normalize("NFC").replace(/\s+/g, " ");
