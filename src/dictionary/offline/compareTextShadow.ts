import { compareText } from "@/core/text/compareText";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

/** Whether a stored translation of the first text serves the second: case and punctuation don't matter. */
export function compareTextShadow(stored: string, sought: string): boolean {
  const words = removeSpecialCharacters(sought, true);
  return words ? words === removeSpecialCharacters(stored, true) : compareText(stored, sought);
}
