import { defineStrings } from "@/core/strings/defineStrings";

export const tabStrings = defineStrings({
  en: {
    course: "Your courses will live here, lesson by lesson.",
    material: "Videos and articles to learn from are on their way.",
    tracking: "Here you'll see how far you've come.",
    guest: "Guest",
    language: "Language",
  },
  vi: {
    course: "Các khóa học của bạn sẽ ở đây, từng bài một.",
    material: "Video và bài đọc để học sắp có mặt ở đây.",
    tracking: "Ở đây bạn sẽ thấy mình đã tiến xa đến đâu.",
    guest: "Khách",
    language: "Ngôn ngữ",
  },
  zh: {
    course: "你的课程会在这里，一课接一课。",
    material: "可以边看边学的视频和文章即将上线。",
    tracking: "在这里，你会看到自己走了多远。",
    guest: "游客",
    language: "语言",
  },
});
