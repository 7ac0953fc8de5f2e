import { languageTable } from "@/core/config/languageTable";

/** In English, which the AI understands best, or as its speakers write it. */
export const getLanguageName = (languageCode: string, form: "name" | "globalName" = "name"): string =>
  languageTable.find(({ code }) => code === languageCode)?.[form] ?? languageCode;
