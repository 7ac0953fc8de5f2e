/*
 * Holds the texts for the reminder pages in English, Vietnamese and Chinese. The same keys stand
 * under each language, so a new text has to be added in all three places. The page itself reads
 * time, blocked and allow from here.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The keys ending in Text are the longer explanations that belong to the label of the same name.
 */
export const reminderScreenStrings = defineStrings({
  en: {
    words: "Remind me of my words",
    wordsText: "Once a day, at the time that suits you.",
    lesson: "Remind me of my lesson",
    lessonText: "Once a day, so that your streak goes on.",
    time: "Time",
    blocked: "Your device doesn't let Tovi send notifications yet, so you won't see the reminder.",
    allow: "Allow notifications",
  },
  vi: {
    words: "Nhắc tôi ôn từ",
    wordsText: "Mỗi ngày một lần, vào giờ hợp với bạn.",
    lesson: "Nhắc tôi học bài",
    lessonText: "Mỗi ngày một lần, để chuỗi ngày học không bị ngắt.",
    time: "Giờ nhắc",
    blocked: "Máy chưa cho phép Tovi gửi thông báo nên bạn sẽ không thấy lời nhắc.",
    allow: "Cho phép thông báo",
  },
  zh: {
    words: "提醒我复习单词",
    wordsText: "每天一次，时间由你决定。",
    lesson: "提醒我上课",
    lessonText: "每天一次，让你的连续学习不中断。",
    time: "时间",
    blocked: "设备还不允许 Tovi 发送通知，所以你看不到提醒。",
    allow: "允许通知",
  },
});
