import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage } from "./currentLanguage";

/** As the language of the app writes it: "12,550", "12.550". */
export function formatNumber(value: number): string {
  if (!Number.isSafeInteger(value)) return value.toLocaleString(getLanguage());
  // The top bar's numbers stand on the first screen, which would wait for the device's tables of all languages.
  const mark = getLanguage() === DisplayLanguage.VI ? "." : ",";
  return String(value).replace(/\B(?=(\d{3})+$)/g, mark);
}
