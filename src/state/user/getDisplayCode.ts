/*
 * Picks the display language for a trigger: two triggers have a fixed language, and a string
 * without an entry gives `VI`.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";

const languages: Readonly<Partial<Record<string, DisplayLanguage>>> = {
  [DisplayLanguageTrigger.ALWAYS_EN]: DisplayLanguage.EN,
  [DisplayLanguageTrigger.ALWAYS_ZH]: DisplayLanguage.ZH,
};

export const getDisplayCode = (trigger: string): DisplayLanguage => languages[trigger] ?? DisplayLanguage.VI;
