import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

const toKey = (text: string): string => removeSpecialCharacters(text, true);

/** Empty where an answer is the text itself, which must not be saved as its meaning. */
export const removeRepetition = (answer: string, text: string): string =>
  toKey(answer) === toKey(text) ? "" : answer;
