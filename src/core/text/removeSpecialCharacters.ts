import { convertMultiSpace } from "./convertMultiSpace";
import { formatSpecialCharacter } from "./formatSpecialCharacter";

const hasText = (text: string): boolean => /[\p{L}\p{N}]/u.test(text);

/** The words of a text as they are looked up and compared: apostrophes and hyphens stay inside of words only. */
export function removeSpecialCharacters(text: string, lowerCase = false): string {
  const words = formatSpecialCharacter(text, lowerCase)
    .replace(/[/…–—]/g, " ")
    .replace(/[^\p{L}\p{M}\p{N}\s'_-]/gu, "")
    .replace(/(?<![\p{L}\p{M}\p{N}])['-]+|['-]+(?![\p{L}\p{N}])/gu, "");
  return convertMultiSpace(words).trim();
}

/** A word by its letters and digits alone, as spoken words are compared. */
export const removeSpecialCharactersForSpeak = (text: string, lowerCase = false): string =>
  removeSpecialCharacters(text, lowerCase).replace(/[\s'_-]/g, "");

/** A line of subtitles as a sentence to learn: without notes, emoji and marks; empty when no word is left. */
export function removeSpecialCharactersV4(text: string): string {
  if (!hasText(text)) return "";
  const sentence = text.replace(/(?!°)[\p{So}\p{Sk}<>|~[\]{}*#_\\]|\u200d|\ufe0f/gu, "").replace(/\s+/g, " ");
  return sentence.trim();
}

/** A word as pronunciation tables spell it. */
export const removeSpecialCharactersFull = (text: string): string =>
  removeSpecialCharacters(text).replace(/[_-]/g, "");

/** The letters without their accents, for tables that know only plain ones. */
export const removeSpecialCharacter = (text: string): string =>
  text.normalize("NFD").replace(/\p{M}/gu, "").normalize("NFC");
