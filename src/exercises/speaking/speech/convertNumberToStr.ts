import { numberToWordsUSA } from "./numberToWordsUSA";

export const hasNumberInStr = (text?: string | null): boolean => /\d/.test(text ?? "");

/** Spells the numbers in an English text, as a speech recogniser may have heard them. Leading zeros stay. */
export const convertNumberToStr = (text: string): string =>
  text.replace(/[1-9]\d*|0(?!\d)/g, (digits) => {
    const value = Number(digits);
    return Number.isSafeInteger(value) ? numberToWordsUSA(value) : digits;
  });
