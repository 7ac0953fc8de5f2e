import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";

/** What stands before a value or an explanation: "Hint: ", in Chinese with its own colon and no space. */
export const addColon = (label: string): string =>
  getLanguage() === DisplayLanguage.ZH ? `${label}：` : `${label}: `;
