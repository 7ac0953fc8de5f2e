import { defineStrings } from "@/core/strings/defineStrings";

export const ratingStrings = defineStrings({
  en: { question: "How do you like Tovi?" },
  vi: { question: "Bạn thấy Tovi thế nào?" },
  zh: { question: "你觉得 Tovi 怎么样？" },
});
