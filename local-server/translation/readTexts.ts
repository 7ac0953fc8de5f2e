import { readFileSync } from "node:fs";

export interface TranslatedText {
  en: string;
  vi: string;
  zh: string;
}

/** A file with a line for each text, "English | Vietnamese | Chinese", below headings that begin with "#". */
export const readTexts = (path: string): TranslatedText[] => toTexts(readFileSync(path, "utf8"));

export const toTexts = (content: string): TranslatedText[] =>
  content
    .split("\n")
    .filter((line) => line.trim() && !line.startsWith("#"))
    .map((line) => {
      const [en, vi, zh] = line.split(" | ").map((text) => text.trim());
      if (!en || !vi || !zh) throw new Error(`"${line}" is not a text in three languages`);
      return { en, vi, zh };
    });
