import { languageTable } from "@/core/config/languageTable";

/** In English, which the AI understands best. */
export const getLanguageName = (languageCode: string): string =>
  languageTable.find(({ code }) => code === languageCode)?.name ?? languageCode;
