import { type Language, languageTable } from "../config/languageTable";
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { toSearchText } from "../text/toSearchText";
import { getLanguage } from "./currentLanguage";

const findLanguage = (languageCode: string): Language | undefined =>
  languageTable.find(({ code }) => code === languageCode);

/** What the language is called in the language of the app. */
export function nameLanguage(languageCode: string): string {
  const shown = getLanguage();
  return findLanguage(languageCode)?.[shown === DisplayLanguage.EN ? "name" : shown] ?? languageCode;
}

/** The same within a sentence, where Vietnamese writes it small. */
export const nameLanguageWithin = (languageCode: string): string =>
  nameLanguage(languageCode).replace(/^Tiếng /, "tiếng ");

/** As its speakers write it. */
export const getOwnName = (languageCode: string): string => findLanguage(languageCode)?.globalName ?? "";

interface LearnedLanguage {
  setName: string;
  learningLanguageCode: string;
}

const nameSetBy =
  (nameIt: (languageCode: string) => string) =>
  ({ setName, learningLanguageCode }: LearnedLanguage): string =>
    setName === findLanguage(learningLanguageCode)?.name ? nameIt(learningLanguageCode) : setName;

/** What learners read for a language that they learn: until they rename it, it is stored under its English name. */
export const nameSet = nameSetBy(nameLanguage);
export const nameSetWithin = nameSetBy(nameLanguageWithin);

/** Chinese calls a language by its speech or by its writing: 日语, 日文. */
const toLanguageSearch = (text: string) => toSearchText(text).replaceAll("文", "语");

/** Whether one of the language's names holds the text, whatever language it is in: "nhat" finds "Tiếng Nhật". */
export function isLanguageNamed(languageCode: string, text: string): boolean {
  const { name = "", vi = "", zh = "", globalName = "" } = findLanguage(languageCode) ?? {};
  return toLanguageSearch(`${name}\n${vi}\n${zh}\n${globalName}`).includes(toLanguageSearch(text));
}
