import { baseConstants } from "../config/baseConstants";
import { strings } from "./strings";

/** What learners read for a word book: the one that everybody has is stored under an English name. */
export const nameWordBook = (name: string): string =>
  name === baseConstants.defaultCategoryName ? strings.defaultWordbook : name;
