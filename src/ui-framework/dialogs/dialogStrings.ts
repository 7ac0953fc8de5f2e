/*
 * Holds the texts of the dialogs in English, Vietnamese and Chinese. The three blocks carry the
 * same keys, so a text that is added, renamed or dropped in one of them has to change in the other
 * two.
 */
import { defineStrings } from "@/core/strings/defineStrings";

export const dialogStrings = defineStrings({
  en: {
    staysOnDevice: "Stays on this device",
    tapToAdd: "Tap here to add a word to your word book",
    helpTitle: "Need a hand?",
    helpText: "Our team is happy to answer your questions.",
    notNeeded: "Don't show this again",
  },
  vi: {
    staysOnDevice: "Lưu trên máy này",
    tapToAdd: "Chạm vào đây để thêm từ vào sổ từ",
    helpTitle: "Bạn cần giúp gì không?",
    helpText: "Đội ngũ Tovi luôn sẵn lòng giải đáp cho bạn.",
    notNeeded: "Đừng hiện lại nữa",
  },
  zh: {
    staysOnDevice: "保存在本设备上",
    tapToAdd: "点这里，把单词加入单词本",
    helpTitle: "需要帮忙吗？",
    helpText: "有问题尽管问，我们很乐意为你解答。",
    notNeeded: "不再显示",
  },
});
