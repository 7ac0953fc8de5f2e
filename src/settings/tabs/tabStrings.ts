import { defineStrings } from "@/core/strings/defineStrings";

export const tabStrings = defineStrings({
  en: {
    material: "Videos and articles to learn from are on their way.",
    tracking: "Here you'll see how far you've come.",
  },
  vi: {
    material: "Video và bài đọc để học sắp có mặt ở đây.",
    tracking: "Ở đây bạn sẽ thấy mình đã tiến xa đến đâu.",
  },
  zh: {
    material: "可以边看边学的视频和文章即将上线。",
    tracking: "在这里，你会看到自己走了多远。",
  },
});
