import { dropLoneBrackets } from "./dropLoneBrackets";

/** A text from outside as a term or a meaning: nothing in it is read as a field, or as the bar between two. */
export const toFieldText = (text: string): string =>
  dropLoneBrackets(text).replaceAll("[", "(").replaceAll("]", ")").replaceAll("|", "/").trim();
