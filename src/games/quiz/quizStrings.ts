/*
 * Holds the quiz texts in English, Vietnamese and Chinese, with the same keys in each language.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * A new text needs an entry in all three blocks. `learned` and `active` are also the stored values
 * of the vocabulary pool, and the settings form looks up its labels with `quizStrings[pool]`, so
 * these two keys can't be renamed on their own. The `{0}` in `lastWritten` marks where the time is
 * filled in; it may move within the sentence, but has to stay.
 */
export const quizStrings = defineStrings({
  en: {
    learned: "Learned words",
    active: "All words",
    settings: "Quiz settings",
    writingQuiz: "Writing",
    nothingLearned: "Learn a few words first, or let the quiz use all your words in its settings.",
    showLetters: "Letters",
    showSound: "Pronunciation",

    helped: "This word will count as answered with a hint.",
    withoutHints: "Without hints",
    withHints: "With hints",
    skipped: "Skipped",
    neverWritten: "This is your first time writing this word.",
    lastWritten: "Last written {0}",
  },
  vi: {
    learned: "Từ đã học",
    active: "Tất cả từ",
    settings: "Cài đặt kiểm tra",
    writingQuiz: "Viết từ",
    nothingLearned: "Hãy học vài từ trước, hoặc chọn dùng tất cả từ trong phần cài đặt.",
    showLetters: "Chữ cái",
    showSound: "Phát âm",

    helped: "Từ này sẽ được tính là có dùng gợi ý.",
    withoutHints: "Không cần gợi ý",
    withHints: "Có gợi ý",
    skipped: "Bỏ qua",
    neverWritten: "Đây là lần đầu bạn viết từ này.",
    lastWritten: "Lần viết gần nhất: {0}",
  },
  zh: {
    learned: "学过的单词",
    active: "全部单词",
    settings: "测验设置",
    writingQuiz: "拼写",
    nothingLearned: "先学几个单词吧，也可以在设置里选择使用全部单词。",
    showLetters: "字母",
    showSound: "发音",

    helped: "这个单词会记为“用了提示”。",
    withoutHints: "没用提示",
    withHints: "用了提示",
    skipped: "跳过",
    neverWritten: "这是你第一次写这个单词。",
    lastWritten: "上次拼写：{0}",
  },
});
