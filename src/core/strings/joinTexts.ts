import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";

/** A list as the language of the app writes it. */
export const joinTexts = (texts: readonly string[]): string =>
  texts.join(getLanguage() === DisplayLanguage.ZH ? "、" : ", ");
