import { get } from "../config/remoteSettings";

/** Typographic quotes and accents used as quotes become plain ones. */
export function formatSpecialCharacterApostrophe(text: string): string {
  const replacements = new Map(Object.entries(get("specialCharacter")));
  return Array.from(text, (character) => replacements.get(character) ?? character).join("");
}

/** The same on one line, without space at the ends. */
export function formatSpecialCharacter(text: string | undefined, lowerCase = false): string {
  const folded = formatSpecialCharacterApostrophe((text ?? "").replaceAll("\n", " ")).trim();
  return lowerCase ? folded.toLowerCase() : folded;
}
