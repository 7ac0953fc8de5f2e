/*
 * Texts of the placeholder tabs in three languages; createEmptyTab takes its keys as argument.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const tabStrings = defineStrings({
  en: {
    material: "Videos and articles to learn from are on their way.",
  },
  vi: {
    material: "Video và bài đọc để học sắp có mặt ở đây.",
  },
  zh: {
    material: "可以边看边学的视频和文章即将上线。",
  },
});
