import { toSearchText } from "@/core/text/toSearchText";

/** Whether a text holds every word that is asked for, however it writes its accents. */
export function createTextFilter(query: string): (text: string) => boolean {
  const sought = toSearchText(query);
  const words = sought.match(/[\p{L}\p{N}]+/gu) ?? [sought];
  return (text) => {
    const searched = toSearchText(text);
    return words.every((word) => searched.includes(word));
  };
}
