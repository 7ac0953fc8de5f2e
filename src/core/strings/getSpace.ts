import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";

/** What stands between two sentences: in Chinese, nothing. */
export const getSpace = (): string => (getLanguage() === DisplayLanguage.ZH ? "" : " ");
