import { get } from "../config/remoteSettings";

let table: { setting: object; replacements: ReadonlyMap<string, string> } | undefined;

/** Typographic quotes and accents used as quotes become plain ones. */
export function formatSpecialCharacterApostrophe(text: string): string {
  const setting = get("specialCharacter");
  if (table?.setting !== setting) table = { setting, replacements: new Map(Object.entries(setting)) };
  const { replacements } = table;
  return Array.from(text, (character) => replacements.get(character) ?? character).join("");
}

/** The same on one line, without space at the ends. */
export function formatSpecialCharacter(text: string | undefined, lowerCase = false): string {
  const folded = formatSpecialCharacterApostrophe((text ?? "").replaceAll("\n", " ")).trim();
  return lowerCase ? folded.toLowerCase() : folded;
}
