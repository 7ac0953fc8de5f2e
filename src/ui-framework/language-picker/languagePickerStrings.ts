/*
 * Holds the language picker's texts: `findLanguage` labels the search field, and `noLanguage`
 * appears when no language matches.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const languagePickerStrings = defineStrings({
  en: {
    findLanguage: "Find a language",
    noLanguage: "We don't have this language yet.",
  },
  vi: {
    findLanguage: "Tìm ngôn ngữ",
    noLanguage: "Chúng mình chưa có ngôn ngữ này.",
  },
  zh: {
    findLanguage: "查找语言",
    noLanguage: "暂时还没有这门语言。",
  },
});
