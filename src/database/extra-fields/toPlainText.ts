import { dropLoneBrackets } from "./dropLoneBrackets";

/** A text from outside as a term or a meaning: nothing in it is read as a field, or as the bar between two. */
export const toPlainText = (text: string): string =>
  dropLoneBrackets(text).replaceAll("[", "(").replaceAll("]", ")").replaceAll("|", "/").trim();
