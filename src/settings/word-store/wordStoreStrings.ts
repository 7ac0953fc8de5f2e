/*
 * Holds the texts of the word card settings in three languages. Apart from the heading "show", the
 * keys are the setting names by which the screen looks up its labels, so both have to be renamed
 * together.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const wordStoreStrings = defineStrings({
  en: {
    show: "Show on each card",
    showDefinitionEn: "Meaning in English",
    showDefinitionYourLang: "Meaning in your language",
    showPhonetic: "Pronunciation",
    showImage: "Picture",
  },
  vi: {
    show: "Hiện trên mỗi thẻ",
    showDefinitionEn: "Nghĩa tiếng Anh",
    showDefinitionYourLang: "Nghĩa bằng tiếng mẹ đẻ",
    showPhonetic: "Phiên âm",
    showImage: "Hình ảnh",
  },
  zh: {
    show: "每张卡片显示",
    showDefinitionEn: "英文释义",
    showDefinitionYourLang: "母语释义",
    showPhonetic: "音标",
    showImage: "图片",
  },
});
