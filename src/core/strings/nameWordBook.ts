import { baseConstants } from "../config/baseConstants";
import { strings } from "./strings";

const { defaultCategoryName, libraryCategoryName } = baseConstants;

/** What learners read for a word book: those that the app makes by itself are stored under English names. */
export function nameWordBook(name: string): string {
  if (name === defaultCategoryName) return strings.defaultWordbook;
  return name === libraryCategoryName ? strings.libraryWordbook : name;
}
