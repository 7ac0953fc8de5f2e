import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";

const latin = { comma: ", ", colon: ": ", fullStop: ".", space: " " };
const chinese = { comma: "、", colon: "：", fullStop: "。", space: "" };

/** The signs that texts are put together with, in the language of the app. Chinese has no space between sentences. */
export const getSigns = () => (getLanguage() === DisplayLanguage.ZH ? chinese : latin);
