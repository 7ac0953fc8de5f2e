/*
 * Holds the example screen's texts in English, Vietnamese and Chinese, under the same six keys in
 * each language.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * `{0}` stands for the word to delete: with "sun" the English question reads Delete “sun”? A
 * translation may move the placeholder but must keep it.
 */
export const exampleStrings = defineStrings({
  en: {
    title: "Words that begin with …",
    hint: "Tap a word to delete it.",
    noWords: "No word begins like this.",
    deleteWord: "Delete “{0}”?",
    comesBack: "It comes back when you open this list again.",
    deleted: "Word deleted",
  },
  vi: {
    title: "Từ bắt đầu bằng…",
    hint: "Chạm vào một từ để xóa.",
    noWords: "Không có từ nào bắt đầu như vậy.",
    deleteWord: "Xóa “{0}”?",
    comesBack: "Từ này sẽ trở lại khi bạn mở lại danh sách.",
    deleted: "Đã xóa từ",
  },
  zh: {
    title: "以……开头的单词",
    hint: "点一下单词即可删除。",
    noWords: "没有这样开头的单词。",
    deleteWord: "删除“{0}”？",
    comesBack: "重新打开列表时，它会再次出现。",
    deleted: "单词已删除",
  },
});
