import type { Pronunciations } from "../offline/PronunModel";

/** The pronunciation of a text by the answer to `API_YT__GET_PHONETIC`; empty unless every word has one. */
export function parsePronunSimple(data: Pronunciations | null | undefined, text: string): string {
  const words =
    text
      .toUpperCase()
      .replace(/’/g, "'")
      .match(/[\w']+/g) ?? [];
  const found = words.map((word) => data?.[word]?.[0] ?? "");
  return found.every(Boolean) ? found.join(" ") : "";
}
