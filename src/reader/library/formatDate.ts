import { getLanguage } from "@/core/strings/currentLanguage";

/** Day and time where the learner is, as their language writes them. */
export const formatDate = (date: Date): string =>
  date.toLocaleString(getLanguage(), { dateStyle: "medium", timeStyle: "short" });
