import { defineStrings } from "@/core/strings/defineStrings";

/** What the learner knows each skill by. */
export const skillStrings = defineStrings({
  en: {
    input: "Flashcards",
    writing: "Writing",
    speaking: "Speaking",
  },
  vi: {
    input: "Thẻ ghi nhớ",
    writing: "Viết",
    speaking: "Nói",
  },
  zh: {
    input: "闪卡",
    writing: "拼写",
    speaking: "口语",
  },
});
