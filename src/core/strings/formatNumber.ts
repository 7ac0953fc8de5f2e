import { getLanguage } from "./currentLanguage";

/** As the language of the app writes it: "12,550", "12.550". */
export const formatNumber = (value: number): string => value.toLocaleString(getLanguage());
