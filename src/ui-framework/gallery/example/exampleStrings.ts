import { defineStrings } from "@/core/strings/defineStrings";

export const exampleStrings = defineStrings({
  en: {
    newWord: "New word",
    alreadyThere: "You already have this word",
    noWords: "No words yet. Add your first one above.",
    deleteWord: "Delete “{0}”?",
    comesBack: "You can add it again at any time.",
    deleted: "Word deleted",
  },
  vi: {
    newWord: "Từ mới",
    alreadyThere: "Bạn đã có từ này rồi",
    noWords: "Chưa có từ nào. Thêm từ đầu tiên ở trên nhé.",
    deleteWord: "Xóa “{0}”?",
    comesBack: "Bạn có thể thêm lại bất cứ lúc nào.",
    deleted: "Đã xóa từ",
  },
  zh: {
    newWord: "新单词",
    alreadyThere: "你已经有这个单词了",
    noWords: "还没有单词，在上面添加第一个吧。",
    deleteWord: "删除“{0}”？",
    comesBack: "以后随时可以重新添加。",
    deleted: "单词已删除",
  },
});
