import { defineStrings } from "@/core/strings/defineStrings";

/** What the daily notifications say. */
export const reminderStrings = defineStrings({
  en: {
    wordsTitle: "Time for your words",
    wordsText: "A few minutes now, and they stay with you.",
    lessonTitle: "Your lesson is waiting",
    lessonText: "Ten minutes are enough for today.",
    streakTitle: "There's still time today",
    streakText: "Reach your goal and let your streak grow.",
  },
  vi: {
    wordsTitle: "Đến giờ ôn từ rồi",
    wordsText: "Chỉ vài phút thôi là bạn sẽ nhớ lâu hơn.",
    lessonTitle: "Bài học đang chờ bạn",
    lessonText: "Hôm nay chỉ cần mười phút.",
    streakTitle: "Hôm nay vẫn còn kịp",
    streakText: "Hoàn thành mục tiêu để chuỗi ngày học dài thêm nhé.",
  },
  zh: {
    wordsTitle: "该复习单词了",
    wordsText: "现在花几分钟，就能记得更牢。",
    lessonTitle: "今天的课程在等你",
    lessonText: "今天只需要十分钟。",
    streakTitle: "今天还来得及",
    streakText: "完成今日目标，让连续学习天数再加一天。",
  },
});
