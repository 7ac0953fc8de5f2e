/*
 * Holds the texts about news in English, Vietnamese and Chinese. The same six keys stand under
 * each language, so a new text has to be added to all three. The light box takes its headline,
 * text and first button from here.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const whatsNewStrings = defineStrings({
  en: {
    headline: "Tovi has learned something new",
    text: "See what this version brings, in one short read.",
    show: "Show me",
    markAll: "Mark all as read",
    empty: "News about Tovi will appear here.",
    unread: "New",
  },
  vi: {
    headline: "Tovi vừa học thêm điều mới",
    text: "Đọc nhanh xem phiên bản này có gì hay nhé.",
    show: "Xem ngay",
    markAll: "Đánh dấu tất cả là đã đọc",
    empty: "Tin mới về Tovi sẽ hiện ở đây.",
    unread: "Mới",
  },
  zh: {
    headline: "Tovi 学会了新本领",
    text: "花一分钟，看看这个版本带来了什么。",
    show: "去看看",
    markAll: "全部标为已读",
    empty: "关于 Tovi 的新消息会显示在这里。",
    unread: "新",
  },
});
