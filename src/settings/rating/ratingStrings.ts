/*
 * Holds the rating question's own texts, with the same two keys in each language.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const ratingStrings = defineStrings({
  en: { question: "How do you like Tovi?", writeReview: "Write a review" },
  vi: { question: "Bạn thấy Tovi thế nào?", writeReview: "Viết đánh giá" },
  zh: { question: "你觉得 Tovi 怎么样？", writeReview: "写评价" },
});
