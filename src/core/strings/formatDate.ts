import { getLanguage } from "./currentLanguage";

/** The day where the learner is, as the language of the app writes it: "May 26, 2025". */
export const formatDate = (date: Date): string =>
  date.toLocaleDateString(getLanguage(), { dateStyle: "medium" });

/** With the time: "May 26, 2025, 8:30 PM". */
export const formatDateTime = (date: Date): string =>
  date.toLocaleString(getLanguage(), { dateStyle: "medium", timeStyle: "short" });
