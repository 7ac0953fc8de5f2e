import { defineStrings } from "@/core/strings/defineStrings";

/** The light boxes of the games. */
export const boxStrings = defineStrings({
  en: {
    paused: "Paused",
    chooseGame: "Choose a game",
    words: "Words",
    dueAndNew: "{0} due · {1} new",
    pollTitle: "What others chose",
    pollOffline: "You're offline. The numbers may be old.",
    gotStreak: "{0} days in a row",
    gotFirstStreak: "Your streak has begun",
    gotStreakDesc: "You practised every single day. Keep it going tomorrow!",
    gotStreakToday: "Today counts. Keep it going tomorrow!",
    getStreak: "Nice!",
  },
  vi: {
    paused: "Đang tạm dừng",
    chooseGame: "Chọn trò chơi",
    words: "Số từ",
    dueAndNew: "{0} cần ôn · {1} mới",
    pollTitle: "Mọi người đã chọn",
    pollOffline: "Bạn đang ngoại tuyến. Số liệu có thể đã cũ.",
    gotStreak: "{0} ngày liên tiếp",
    gotFirstStreak: "Chuỗi ngày học đã bắt đầu",
    gotStreakDesc: "Ngày nào bạn cũng luyện tập. Mai lại tiếp tục nhé!",
    gotStreakToday: "Hôm nay đã được tính. Mai lại tiếp tục nhé!",
    getStreak: "Tuyệt!",
  },
  zh: {
    paused: "已暂停",
    chooseGame: "选择游戏",
    words: "单词数",
    dueAndNew: "{0} 个待复习 · {1} 个新词",
    pollTitle: "大家的选择",
    pollOffline: "现在没有网络，数据可能不是最新的。",
    gotStreak: "连续 {0} 天",
    gotFirstStreak: "连续学习开始了",
    gotStreakDesc: "你每天都在练习，明天继续！",
    gotStreakToday: "今天也算上了，明天继续！",
    getStreak: "太好了！",
  },
});
