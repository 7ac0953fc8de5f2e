import { strings } from "./strings";

/** The text of a key that comes from data; the key itself when no text has that name. */
export const getStrings = (key: string): string =>
  (Object.hasOwn(strings, key) && strings[key as keyof typeof strings]) || key;
