/*
 * Holds the texts of the welcome pages under the same seven keys for each of the three languages;
 * a key added to one belongs in the others too. The line break in the Chinese title is part of its
 * layout.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const welcomeStrings = defineStrings({
  en: {
    title: "Learn English from what you love to watch",
    start: "Get started",
    haveAccount: "I have an account",
    howItWorks: "How it works",
    language: "Language",
    dawn: "bình minh",
    boatsLeave: "Thuyền rời bến lúc bình minh",
  },
  vi: {
    title: "Học tiếng Anh từ những gì bạn thích xem",
    start: "Bắt đầu",
    haveAccount: "Tôi đã có tài khoản",
    howItWorks: "Cách học",
    language: "Ngôn ngữ",
    dawn: "bình minh",
    boatsLeave: "Thuyền rời bến lúc bình minh",
  },
  zh: {
    title: "看你喜欢的视频\n学地道英语",
    start: "开始学习",
    haveAccount: "我已有账号",
    howItWorks: "怎么学",
    language: "语言",
    dawn: "黎明",
    boatsLeave: "船在黎明时出发",
  },
});
