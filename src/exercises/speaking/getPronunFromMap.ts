import { removeSpecialCharacter, removeSpecialCharactersFull } from "@/core/text/removeSpecialCharacters";

/** Pronunciations by word in capitals. */
export type PronunciationMap = Readonly<Record<string, readonly string[] | undefined>>;

/** How a word or phrase is pronounced, put together from its words if need be; the word itself when it is unknown. */
export function getPronunFromMap(word: string, map: PronunciationMap): string {
  if (!word) return "";
  const get = (text: string) => {
    const key = text.toUpperCase();
    return Object.hasOwn(map, key) ? map[key]?.[0] : undefined;
  };
  const find = (text: string) => get(text) ?? get(removeSpecialCharactersFull(text));
  const whole = find(word);
  if (whole !== undefined) return whole;
  const joint = [" ", "-"].find((character) => word.includes(character));
  if (joint)
    return word
      .split(joint)
      .map((part) => find(part) ?? "")
      .join(joint);
  return get(removeSpecialCharactersFull(removeSpecialCharacter(word))) ?? word;
}
