import { defineStrings } from "@/core/strings/defineStrings";

/** What the daily notifications say, and why they may not come. */
export const reminderStrings = defineStrings({
  en: {
    wordsTitle: "Time for your words",
    wordsText: "A few minutes now, and they stay with you.",
    wordWaits: "{0} word is waiting for you today.",
    wordsWait: "{0} words are waiting for you today.",
    lessonTitle: "Your lesson is waiting",
    lessonText: "Ten minutes is enough for today.",
    streakTitle: "There's still time today",
    streakText: "Reach your goal and let your streak grow.",
    blockedByBrowser:
      "Your browser blocks Tovi's notifications. You can allow them in its settings for this page.",
  },
  vi: {
    wordsTitle: "Đến giờ ôn từ rồi",
    wordsText: "Chỉ vài phút thôi là bạn sẽ nhớ lâu hơn.",
    wordWaits: "Hôm nay có {0} từ đang chờ bạn.",
    wordsWait: "Hôm nay có {0} từ đang chờ bạn.",
    lessonTitle: "Bài học đang chờ bạn",
    lessonText: "Hôm nay chỉ cần mười phút.",
    streakTitle: "Hôm nay vẫn còn kịp",
    streakText: "Hoàn thành mục tiêu để chuỗi ngày học dài thêm nhé.",
    blockedByBrowser:
      "Trình duyệt đang chặn thông báo của Tovi. Bạn hãy cho phép trong cài đặt của trang này.",
  },
  zh: {
    wordsTitle: "该复习单词了",
    wordsText: "现在花几分钟，就能记得更牢。",
    wordWaits: "今天有 {0} 个单词在等你。",
    wordsWait: "今天有 {0} 个单词在等你。",
    lessonTitle: "今天的课在等你",
    lessonText: "今天只需要十分钟。",
    streakTitle: "今天还来得及",
    streakText: "完成今日目标，让连续学习天数再加一天。",
    blockedByBrowser: "浏览器屏蔽了 Tovi 的通知。请在此页面的浏览器设置中允许。",
  },
});
