import { convertMultiSpace } from "./convertMultiSpace";
import { formatSpecialCharacter } from "./formatSpecialCharacter";

const PUNCTUATION = /[!-/:-@[-`{-~。，、（）–]/g;

// Kana may be typed in either script; the two stand 96 characters apart.
const foldKana = (text: string): string =>
  text.replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 96));

function normalize(text: string, languageCode: string): string {
  const plain = formatSpecialCharacter(text, true).normalize("NFKC").replace(PUNCTUATION, "");
  const folded = convertMultiSpace(plain).trim();
  return languageCode.startsWith("ja") ? foldKana(folded) : folded;
}

/** Whether a written answer counts as the expected text. A hyphen may be written as such, as a space or not at all. */
export const compareTextWriting = (answer: string, expected: string, languageCode: string): boolean =>
  [" ", ""].some((joint) => {
    const [given, wanted] = [answer, expected].map((text) =>
      normalize(text.replaceAll("-", joint), languageCode),
    );
    return given === wanted;
  });
